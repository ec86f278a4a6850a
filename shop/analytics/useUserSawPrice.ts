import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { localeCurrencyMap } from '@libs/i18n/useFormatCurrency';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { SCREEN_NAME } from './analyticsValues';

/** Amounts are in major units, with two decimals at most. */
export interface UserSawPriceParams {
  /** Where the price stood. */
  widget: string;
  journey: string;
  zipCode: string;
  productPriceId: string;
  productSku?: string;
  /** That of the app's language when left out. */
  currency?: string;
  servingPrice?: number;
  servingPriceWithDiscount?: number;
  boxPrice?: number;
  boxPriceWithDiscount?: number;
  shippingPrice?: number;
  shippingDiscount?: number;
  totalPrice?: number;
  totalPriceWithDiscount?: number;
  voucher?: string;
}

const getCurrency = (): string => {
  const locale = AppConfigDataAccess.queries.peekAppConfig()?.locale;
  if (!locale) throw new Error('Currency resolution failed: locale is unavailable from AppConfigDataAccess');
  const currency = localeCurrencyMap[locale];
  if (!currency) throw new Error(`Currency resolution failed: no currency mapped for locale ${locale}`);
  return currency;
};

/** Sent also when they are empty; the others are left out. */
const ALWAYS_SENT = new Set(['widget', 'journey', 'zip_code', 'product_price_id']);

const createParameters = (price: UserSawPriceParams) => {
  const parameters = {
    widget: price.widget,
    journey: price.journey,
    zip_code: price.zipCode,
    product_price_id: price.productPriceId,
    product_sku: price.productSku,
    currency: price.currency || getCurrency(),
    serving_price: price.servingPrice,
    serving_price_with_discount: price.servingPriceWithDiscount,
    box_price: price.boxPrice,
    box_price_with_discount: price.boxPriceWithDiscount,
    shipping_price: price.shippingPrice,
    shipping_discount: price.shippingDiscount,
    total_price: price.totalPrice,
    total_price_with_discount: price.totalPriceWithDiscount,
    voucher: price.voucher,
  };
  return Object.fromEntries(Object.entries(parameters).filter(([name, value]) => value || ALWAYS_SENT.has(name)));
};

/** Reports a price that the customer was shown. Where the language has no currency, the event is left out. */
export const useUserSawPrice = () => {
  const trackEvent = useTrackEvent();

  const trackUserSawPrice = (price: UserSawPriceParams): void => {
    try {
      trackEvent(
        {
          eventName: 'Widget_UserSawPrice',
          eventAction: 'display',
          eventLabel: `price_${price.widget}`,
          eventCategory: 'price',
          screenName: SCREEN_NAME.CART,
          tribe: Tribe.CustomerBenefits,
        },
        createParameters(price),
      );
    } catch (error) {
      console.warn('[UserSawPrice] Not reported:', error);
    }
  };
  return { trackUserSawPrice };
};
