import { useUserSawPrice } from '@shop/analytics/useUserSawPrice';
import { useEffect, useEffectEvent } from 'react';
import { useCartAnalytics } from '../analytics/useCartAnalytics';
import { useDataContext } from '../data/CartDataContext';
import { priceEventValues } from './priceEventValues';
import type { PricingRows } from './rows/getPricingRows';

/**
 * Reports what the customer sees of the price. Whoever evaluates these events expects one for each drawing of the
 * summary, not one for each price: so the effects that report a total name no dependencies.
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
