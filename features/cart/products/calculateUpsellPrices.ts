import type { ConfigFragment } from '@graphql';

interface Options {
  /** The product of the customer's plan. */
  currentProductType?: string;
  withShipping?: boolean;
  config?: ConfigFragment;
}

/**
 * What a serving costs in the week's box, and what one of a further meal would cost, in cents. The plan's own box is sold
 * at its regular price, every other size at the price of a change for one week.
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
  // A box that holds nothing has no price for a serving.
  if (!Number.isFinite(currentPricePerMeal) || !Number.isFinite(nextPricePerMeal)) return undefined;
  return { currentPricePerMeal, nextPricePerMeal, nextPriceIsCheaper: nextPricePerMeal < currentPricePerMeal };
};
