import { useUserSawPrice } from '@shop/analytics/useUserSawPrice';
import { useEffect, useEffectEvent } from 'react';
import { useDataContext } from '../data/CartDataContext';
import { useCartAnalytics } from '../useCartAnalytics';
import type { PricingRows } from './rows/getPricingRows';
import type { PriceRow } from './rows/PriceRow';

const toMajor = (cents: number) => Number((cents / 100).toFixed(2));

const priceEventValues = ({ price, basePrice = price }: PriceRow, discountAndShippingRows: PriceRow[]) => {
  const shipping = discountAndShippingRows.find(({ type }) => type === 'shipping')?.basePrice;
  return {
    totalPrice: toMajor(basePrice),
    totalPriceWithDiscount: toMajor(price),
    shippingPrice: shipping ? toMajor(shipping) : undefined,
  };
};

/**
 * Sends the event of the price that was shown, and that of a cart scrolled to its end. Both are meant to be sent each
 * time that the summary is drawn with a total, so their effects have no dependencies.
 */
export const usePriceEvents = (rows: PricingRows | undefined, isShown: boolean, hasReachedEnd: boolean) => {
  const { plan } = useDataContext();
  const { trackUserSawPrice } = useUserSawPrice();
  const { trackCartScroll } = useCartAnalytics();
  const hasTotal = rows !== undefined;

  const reportEnd = useEffectEvent(trackCartScroll);
  useEffect(() => {
    if (hasReachedEnd && !hasTotal) reportEnd(false);
  }, [hasReachedEnd, hasTotal]);

  useEffect(() => {
    if (hasReachedEnd && hasTotal) trackCartScroll(true);
  });

  useEffect(() => {
    if (!isShown || !rows?.productPriceId) return;
    trackUserSawPrice({
      widget: 'cartSummary',
      journey: 'active',
      productPriceId: rows.productPriceId,
      zipCode: plan?.address?.postcode ?? '',
      ...priceEventValues(rows.total, rows.discountAndShippingRows),
    });
  });
};
