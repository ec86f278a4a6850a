import { type RouteProp, useRoute } from '@react-navigation/native';
import type { HomeStackParamsList } from '@shop/navigation/HomeStackParamsList';
import type { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import type { PropsWithChildren } from 'react';
import { ReactivationBannerProvider } from '../reactivation/ReactivationBannerProvider';
import { useReactivationEligibility } from '../reactivation/useReactivationEligibility';

type Props = PropsWithChildren<Parameters<typeof useReactivationEligibility>[0]>;

/** Around all tabs of a home whose customer has cancelled: a look at another tab leaves the vouchers as they are. */
export const ReactivationOffer = ({ subscriptions, children }: Props) => {
  const { params } = useRoute<RouteProp<HomeStackParamsList, HomeStackRoutes.Homefront>>();
  const { shouldShowBanner, subscriptionId } = useReactivationEligibility({ subscriptions });
  if (!shouldShowBanner) return children;
  return (
    // A voucher is priced for one plan.
    <ReactivationBannerProvider key={subscriptionId} subscriptionId={subscriptionId} link={params}>
      {children}
    </ReactivationBannerProvider>
  );
};
