import { type RouteProp, useRoute } from '@react-navigation/native';
import type { HomeStackParamsList } from '@shop/navigation/HomeStackParamsList';
import type { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import type { PropsWithChildren } from 'react';
import { GlobalReactivationButtonWithContext } from '../reactivation/GlobalReactivationButtonWithContext';
import { ReactivationBannerFeature } from '../reactivation/ReactivationBannerFeature';
import { ReactivationBannerProvider } from '../reactivation/ReactivationBannerProvider';
import type { useReactivationHomeScreenStyle } from './useReactivationHomeScreenStyle';

interface Props {
  /** Of the cancelled plan. */
  subscriptionId: string | null;
  layout: ReturnType<typeof useReactivationHomeScreenStyle>;
}

/** Around the feed of a customer who has cancelled: its banner gets the plan, and over it lie a bar and a button. */
export const ReactivationOffer = ({ subscriptionId, layout, children }: PropsWithChildren<Props>) => {
  const { params } = useRoute<RouteProp<HomeStackParamsList, HomeStackRoutes.Homefront>>();
  return (
    <ReactivationBannerProvider
      // A voucher is priced for one plan.
      key={subscriptionId}
      subscriptionId={subscriptionId}
      deeplinkVoucherCode={params?.deeplinkVoucherCode}
      shouldTriggerReactivationWebView={params?.shouldTriggerReactivationWebView}
    >
      {children}
      <ReactivationBannerFeature
        scrollY={layout.reactivationBannerScrollY}
        bannerHeight={layout.reactivationBannerHeight}
      />
      <GlobalReactivationButtonWithContext onLayout={layout.reactivationButtonOnLayout} />
    </ReactivationBannerProvider>
  );
};
