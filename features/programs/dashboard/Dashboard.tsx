/*
 * Shows the programme's web page and, after it, the reactivation button. Each navigation state of
 * the page goes to useWebViewStateChange, which keeps the page or sends it elsewhere, and answers
 * whether the page on show leaves room for the button. The button then checks the subscriptions as
 * a second condition.
 */
import { APP_VERSION } from '@app/web-view/appVersion';
import { useKorvaneWebsite } from '@app/web-view/useKorvaneWebsite';
import { WebView, type WebViewHandle, type WebViewProps } from '@app/web-view/WebView';
import type { Brand } from '@bridge/brands';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import type { RefObject } from 'react';
import { SCREEN_NAME, WEBVIEW_EVENT_LABEL, WEBVIEW_TEST_ID } from '../constants';
import { ProgramsReactivationButton } from './ProgramsReactivationButton';
import { useWebViewStateChange } from './useWebViewStateChange';

const PATH_PROGRAM_DASHBOARD = '/program-dashboard';

interface Props {
  brand: Brand;
  subscriptions: readonly CustomerSubscription[];
  /**
   * Belongs to the caller. The web view fills it, and the state handler stops the page and goes
   * back through it.
   */
  webView: RefObject<WebViewHandle | null>;
  /**
   * As a ref it causes no render when the tab changes; it is read when the page next reports a
   * state.
   */
  hostTab: RefObject<string>;
  /** Gets each message of the page before the web view handles it. */
  onMessageCallback: WebViewProps['onMessageCallback'];
}

export const Dashboard = ({ brand, subscriptions, webView, hostTab, onMessageCallback }: Props) => {
  // The path brings its own slash, so the site has to come without one at its end.
  const url = `${useKorvaneWebsite()}${PATH_PROGRAM_DASHBOARD}`;
  const { onWebviewStateChanges, canShowReactivationButton } = useWebViewStateChange(webView, hostTab);

  return (
    <>
      <WebView
        ref={webView}
        source={{ uri: url, headers: { Link: `<${url}>; rel=preconnect` } }}
        applicationNameForUserAgent={`${brand}-${APP_VERSION}`}
        cacheEnabled
        cacheMode="LOAD_CACHE_ELSE_NETWORK"
        webviewDebuggingEnabled={__DEV__}
        onNavigationStateChange={onWebviewStateChanges}
        onMessageCallback={onMessageCallback}
        eventLabel={WEBVIEW_EVENT_LABEL}
        tribe={Tribe.RTEExpansion}
        screenName={SCREEN_NAME}
        testID={WEBVIEW_TEST_ID}
      />
      {canShowReactivationButton && <ProgramsReactivationButton subscriptions={subscriptions} />}
    </>
  );
};
