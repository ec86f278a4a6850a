import type { WebViewHandle } from '@app/web-view/WebView';
import { useHostTabChange, useSubscriptionsRefetch } from '@bridge/repositories/hostSignals';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import { type RefObject, useRef } from 'react';

export const HOME_TAB = 'home';

/** Loads the dashboard anew when the customer comes back to it or changes a plan. Gives the host's current tab. */
export const useFollowHost = (webView: RefObject<WebViewHandle | null>) => {
  const hostTab = useRef(HOME_TAB);
  const { refetch } = useCustomerSubscriptions({});

  const reload = async () => {
    // Whoever else asks at this moment asks for both.
    const { isSuccess } = await refetch({ cancelRefetch: false });
    if (isSuccess) webView.current?.reload();
  };
  useSubscriptionsRefetch(reload);
  useHostTabChange((tab) => {
    hostTab.current = tab;
    if (tab === HOME_TAB) void reload();
  });
  return hostTab;
};
