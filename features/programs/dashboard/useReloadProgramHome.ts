import type { WebViewHandle } from '@app/web-view/WebView';
import { useHostTabChange, useSubscriptionsRefetch } from '@bridge/repositories/hostSignals';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { RefObject } from 'react';
import { HOME_TAB } from './useHostTab';

/** Loads the dashboard anew when the customer comes back to it or changes a plan. */
export const useReloadProgramHome = (webView: RefObject<WebViewHandle | null>) => {
  const { refetch } = useCustomerSubscriptions({});

  const reload = async () => {
    // A request that somebody else has started at this moment serves here, too.
    const { isSuccess } = await refetch({ cancelRefetch: false });
    if (isSuccess) webView.current?.reload();
  };
  useSubscriptionsRefetch(reload);
  useHostTabChange((tab) => {
    if (tab === HOME_TAB) void reload();
  });
};
