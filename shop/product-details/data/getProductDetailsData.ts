import type { ShoppableProductDetailsFragment } from '@graphql';

/** With the product itself as the first of its variations, so that a customer can go back to it. */
export const getCustomizationWithDefaultVariation = (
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

/** The product as its chosen variation: whatever a variation has no record of its own for stays the product's. */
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
