import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { configSelector } from '@shop/selection/selectors';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useMealSelectionInfo } from '@shop/selection/useMealSelectionInfo';
import { useDataContext } from '../data/CartDataContext';
import { calculateUpsellPrices } from './calculateUpsellPrices';

const ordinals: Record<number, string> = {
  2: 'cart.seamless.seamlessMessageBannerSecond',
  3: 'cart.seamless.seamlessMessageBannerThird',
};

/** The key of the text that turns a number into an ordinal, such as "2nd". */
const getTranslationKeyForMeals = (meals: number): string =>
  ordinals[meals] ?? 'cart.seamless.seamlessMessageBannerXth';

/** The text of the button below a list. There is none while meals are missing: the placeholder asks for those. */
export const useUpsellNudgeButtonInfo = (isAddon: boolean) => {
  const { translateRaw } = useT9n('cart');
  const formatCurrency = useFormatCurrency();
  const { plan } = useDataContext();
  const info = useMealSelectionInfo();
  const config = useMealSelection(configSelector);

  if (isAddon) return { isDisabled: false, title: translateRaw('cart.eos.addons.shop-the-qv-market') };
  if (info?.isBelowMinimum) return undefined;
  if (info?.isMaxReached) return { isDisabled: true, title: translateRaw('cart.autosave.cart-max-meals-reached') };

  const meals = (info?.totalMealKitItemsSize ?? 0) + 1;
  const number = translateRaw(getTranslationKeyForMeals(meals), { meals });
  const prices = calculateUpsellPrices({ currentProductType: plan?.legacyProductHandle, config });
  if (!prices) {
    const title = translateRaw('cart.revamp.seamless.seamlessMessageBannerWithoutPrice', { number });
    return { isDisabled: false, title };
  }

  const values = {
    number,
    basePrice: formatCurrency(prices.currentPricePerMeal),
    price: formatCurrency(prices.nextPricePerMeal),
  };
  const title = prices.nextPriceIsCheaper
    ? translateRaw('cart.revamp.seamless.seamlessMessageBanner', values)
    : translateRaw('cart.seamless.seamlessMessageBannerNoDiscount', values);
  return { isDisabled: false, title };
};
