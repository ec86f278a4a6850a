import { useCustomerDelivery } from '@libs/network/data/customer/deliveries';
import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';
import { useDeliveryBenefits } from '@libs/network/data/wallet/wallet';
import { transformDeliveryBenefitsResponse } from './transformDeliveryBenefitsResponse';
import type { WalletBenefit } from './WalletBenefit';

export type WalletBenefitsResult =
  { status: 'pending' } | { status: 'success'; data: WalletBenefit[] } | { status: 'error'; error: Error | null };

interface Options {
  subscriptionId: string;
  week: string;
}

/** Stays pending while subscription or delivery can't be loaded, so that no widget shows anything. */
export const useWalletBenefitsForWeek = ({ subscriptionId, week }: Options): WalletBenefitsResult => {
  const { data: subscription } = useCustomerSubscription({ subscriptionId }, { enabled: !!subscriptionId });
  const { data: delivery } = useCustomerDelivery({ subscriptionId, week }, { enabled: !!subscriptionId && !!week });
  const { status, data, error, isFetched } = useDeliveryBenefits(
    {
      customerPlanId: String(subscription?.customerPlanId),
      subscriptionId: String(delivery?.subscriptionId),
      legacyVoucherCode: subscription?.couponCode ?? null,
      legacyVoucherShippedDiscountedBoxes: subscription?.voucherInfo?.shipped_discounted_boxes ?? null,
      externalPartnerBenefits: false,
      delivery: {
        qvWeek: String(delivery?.id),
        state: String(delivery?.state),
        cutoffDateTime: String(delivery?.cutoffDate),
      },
      selections: { mealboxHandle: String(delivery?.product?.handle) },
      useCarouselSorting: true,
    },
    { enabled: !!subscription && !!delivery, select: transformDeliveryBenefitsResponse },
  );

  if (status === 'success') return { status, data };
  // Each return to the app asks again for one that failed. A spinner would push the products down meanwhile.
  return isFetched ? { status: 'error', error } : { status: 'pending' };
};
