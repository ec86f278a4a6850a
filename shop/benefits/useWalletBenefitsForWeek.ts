import { useCustomerDelivery } from '@libs/network/data/customer/deliveries';
import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';
import { useDeliveryBenefits } from '@libs/network/data/wallet/wallet';
import { transformDeliveryBenefitsResponse } from './transformDeliveryBenefitsResponse';
import type { WalletBenefit } from './WalletBenefit';

export type WalletBenefitsResult =
  { status: 'pending' } | { status: 'success'; data: WalletBenefit[] } | { status: 'error'; error: Error };

interface Options {
  subscriptionId: string;
  week: string;
}

/** Stays pending while subscription or delivery can't be loaded, so that no widget shows anything. */
export const useWalletBenefitsForWeek = ({ subscriptionId, week }: Options): WalletBenefitsResult => {
  const { data: subscription } = useCustomerSubscription({ subscriptionId }, { enabled: !!subscriptionId });
  const { data: delivery } = useCustomerDelivery({ subscriptionId, week }, { enabled: !!subscriptionId && !!week });
  const { status, data, error } = useDeliveryBenefits(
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
  return status === 'error' ? { status, error } : { status };
};
