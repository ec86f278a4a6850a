import type { HomeStackRoutes } from '@app/navigation/homeStackRoutes';
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { HomeStackParamsList } from '@shop/navigation/HomeStackParamsList';
import { GlobalReactivationButtonWithContext } from '../reactivation/GlobalReactivationButtonWithContext';
import { ReactivationBannerFeature } from '../reactivation/ReactivationBannerFeature';
import { ReactivationBannerProvider } from '../reactivation/ReactivationBannerProvider';
import type { useReactivationHomeScreenStyle } from './useReactivationHomeScreenStyle';

interface Props {
  /** Of the cancelled plan. */
  subscriptionId: string | null;
  layout: ReturnType<typeof useReactivationHomeScreenStyle>;
}

/** Lies over the feed of a customer who has cancelled: the banner at its top, and the button at its bottom. */
export const ReactivationOffer = ({ subscriptionId, layout }: Props) => {
  const { params } = useRoute<RouteProp<HomeStackParamsList, HomeStackRoutes.Homefront>>();
  return (
    <ReactivationBannerProvider
      // A voucher is priced for one plan.
      key={subscriptionId}
      subscriptionId={subscriptionId}
      deeplinkVoucherCode={params?.deeplinkVoucherCode}
      shouldTriggerReactivationWebView={params?.shouldTriggerReactivationWebView}
    >
      <ReactivationBannerFeature
        scrollY={layout.reactivationBannerScrollY}
        onMaxHeightChange={layout.setReactivationBannerHeight}
      />
      <GlobalReactivationButtonWithContext onLayout={layout.reactivationButtonOnLayout} />
    </ReactivationBannerProvider>
  );
};
