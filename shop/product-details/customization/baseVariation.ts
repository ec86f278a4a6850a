import type { ShownProduct } from '../data/ShownProduct';

/** The one that the others vary. */
export const getBaseVariation = (customization: ShownProduct['customization']) =>
  customization?.group.variations?.find((variation) => variation.customization?.isDefault === true);

export const getBaseRecipeId = (customization: ShownProduct['customization']): string | undefined =>
  getBaseVariation(customization)?.product.id;
