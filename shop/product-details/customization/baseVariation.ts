import type { ShoppableProductDetailsFragment } from '@graphql';

/** The product itself, as it stands among its variations. */
export const getBaseVariation = (customization: ShoppableProductDetailsFragment['customization']) =>
  customization?.group.variations?.find((variation) => variation.customization?.isDefault === true);

export const getBaseRecipeId = (customization: ShoppableProductDetailsFragment['customization']): string | undefined =>
  getBaseVariation(customization)?.product.id;
