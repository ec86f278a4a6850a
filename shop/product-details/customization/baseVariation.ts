import type { ShoppableProductDetailsFragment } from '@graphql';

/** The one that the others vary. */
export const getBaseVariation = (customization: ShoppableProductDetailsFragment['customization']) =>
  customization?.group.variations?.find((variation) => variation.customization?.isDefault === true);

export const getBaseRecipeId = (customization: ShoppableProductDetailsFragment['customization']): string | undefined =>
  getBaseVariation(customization)?.product.id;
