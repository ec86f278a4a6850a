import { type RouteProp, useRoute } from '@react-navigation/native';
import type { HomeStackParamsList } from '@shop/navigation/HomeStackParamsList';
import type { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import type { PropsWithChildren } from 'react';
import { ReactivationBannerProvider } from '../reactivation/ReactivationBannerProvider';
import { useReactivationEligibility } from '../reactivation/useReactivationEligibility';

type Props = PropsWithChildren<Parameters<typeof useReactivationEligibility>[0]>;

/** Keeps the vouchers of a customer who has cancelled. Stands around both tabs, so that switching them loses none. */
export const ReactivationOffer = ({ subscriptions, children }: Props) => {
  const { params } = useRoute<RouteProp<HomeStackParamsList, HomeStackRoutes.Homefront>>();
  const { shouldShowBanner, subscriptionId } = useReactivationEligibility({ subscriptions });
  if (!shouldShowBanner) return children;
  return (
    // Vouchers are priced for one plan: another one starts anew.
    <ReactivationBannerProvider key={subscriptionId} subscriptionId={subscriptionId} link={params}>
      {children}
    </ReactivationBannerProvider>
  );
};
