import { type ShoppableProductCardFragment, SpiceLevel } from '@graphql';

export type Suffix = 'spicy' | 'extra-spicy';

/** What the title of a product ends with. */
export const getSuffixes = ({
  product: { spiceLevel },
}: {
  product: Pick<ShoppableProductCardFragment['product'], 'spiceLevel'>;
}): Suffix[] => {
  if (spiceLevel === SpiceLevel.Spicy) return ['spicy'];
  return spiceLevel === SpiceLevel.ExtraSpicy ? ['extra-spicy'] : [];
};
