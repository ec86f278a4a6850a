import type { ConfigFragment } from '@graphql';

interface Options {
  /** The handle of the box that the plan pays for. */
  currentProductType?: string;
  withShipping?: boolean;
  config?: ConfigFragment;
}

/**
 * Compares, in cents, what a serving costs in this week's box with what it would cost in one more meal. The plan's own
 * box has its regular price, every other size that of a change for one week.
 */
export const calculateUpsellPrices = ({ currentProductType, withShipping = true, config }: Options) => {
  const next = config?.variations.variations.find(({ mealsSize }) => mealsSize === config.mealsSize + 1);
  if (!config || !next) return undefined;

  const getBoxPrice = ({ handle, unitPrice, oneOffPrice }: typeof next | ConfigFragment) =>
    Number(handle === currentProductType ? unitPrice : oneOffPrice);
  const boxPrice = getBoxPrice(config);
  const shipping = Number(config.shippingPrice);
  const difference = getBoxPrice(next) - boxPrice + Number(next.shippingPrice) - shipping;

  const currentPricePerMeal =
    (boxPrice + (withShipping ? shipping : 0)) / (config.mealsSize * Number(config.numberOfServings));
  const nextPricePerMeal = difference / Number(next.numberOfServings);
  // A box without meals or servings would divide by 0.
  if (!Number.isFinite(currentPricePerMeal) || !Number.isFinite(nextPricePerMeal)) return undefined;
  return { currentPricePerMeal, nextPricePerMeal, nextPriceIsCheaper: nextPricePerMeal < currentPricePerMeal };
};
