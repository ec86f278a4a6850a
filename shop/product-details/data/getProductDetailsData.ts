import type { ShoppableProductDetailsFragment } from '@graphql';

/** Adds the product itself as the first of its variations, so that the customer can choose it again. */
const getCustomizationWithDefaultVariation = (
  productData: ShoppableProductDetailsFragment | undefined,
): ShoppableProductDetailsFragment['customization'] => {
  if (!productData?.customization) return undefined;
  const { customization, id, isAddon, product } = productData;
  const { title, isDefault, ingredient, group } = customization;
  if (isAddon || !group.variations?.length) return customization;
  const base = {
    type: 'ShoppableProduct' as const,
    id,
    isAddon,
    product,
    customization: { title, isDefault, ingredient, group },
  };
  return { ...customization, group: { ...group, variations: [base, ...group.variations] } };
};

/** The product to show: with the name, picture and texts of the chosen variation, and all else its own. */
export const getProductDetailsData = (
  productData: ShoppableProductDetailsFragment | undefined,
  productId: string,
  chosenId: string,
): ShoppableProductDetailsFragment | undefined => {
  if (!productData) return undefined;
  const shown = { ...productData, customization: getCustomizationWithDefaultVariation(productData) };
  if (productData.isAddon || chosenId === productId) return shown;
  const variation = productData.customization?.group.variations?.find(({ id }) => id === chosenId);
  return variation ? { ...shown, id: variation.id, isAddon: variation.isAddon, product: variation.product } : shown;
};
