/*
 * Shows a web page under a loading cover and holds one of the app's own sites back until its
 * cookies are set. The address from `source` drives this: the cookie hook reports readiness for
 * it, and that decides whether the platform view is mounted. Events of the page then go to the
 * tracing, reporting and back key hooks, and the caller's own callbacks run after the internal
 * handling.
 */
import { Spinner, useVantileStyles } from '@libs/design-system';
import { type ComponentRef, type RefObject, useRef, useState } from 'react';
import { View } from 'react-native';
import type { WebViewProps as PlatformProps } from 'react-native-webview';
import { PageError } from './PageError';
import { PlatformWebView } from './PlatformWebView';
import { getBaseUrl, isTrustedOrigin } from './urls';
import { useWebViewBackHandler } from './useWebViewBackHandler';
import { useWebviewCookies } from './useWebviewCookies';
import { type MessageCallback, useWebviewEvents, type WebviewScope } from './useWebviewEvents';
import { useWebviewTracing } from './useWebviewTracing';
import { stylesConfig } from './WebView.styles';

/** Steps back in the page, stops it or loads it again. */
export type WebViewHandle = ComponentRef<typeof PlatformWebView>;

/**
 * Taken out of the platform props because they are handled here. A caller hears of messages
 * through `onMessageCallback` instead.
 */
type OwnEvents = 'onError' | 'onLoadEnd' | 'onLoadStart' | 'onMessage';

export interface WebViewProps extends Omit<PlatformProps, OwnEvents>, WebviewScope {
  ref?: RefObject<WebViewHandle | null>;
  onMessageCallback?: MessageCallback;
}

/** A web page inside the app, which learns from its cookies where it is and, if it is ours, who is signed in. */
export const WebView = ({
  ref,
  eventLabel,
  tribe,
  screenName,
  onMessageCallback,
  onLoadProgress,
  onNavigationStateChange,
  testID = 'webview',
  ...platformProps
}: WebViewProps) => {
  const styles = useVantileStyles(stylesConfig);
  const ownRef = useRef<WebViewHandle>(null);
  // Retrying after an error needs a handle to the page even when the caller passes no ref.
  const page = ref ?? ownRef;
  const { source } = platformProps;
  // A source with `html` instead of `uri` gives an empty address, for which no cookies are set and
  // nothing is held back.
  const address = (source && 'uri' in source && source.uri) || '';
  const [isLoading, setIsLoading] = useState(true);
  const { isCookiesInjected } = useWebviewCookies(address);
  const { onError, onMessage } = useWebviewEvents({ eventLabel, tribe, screenName });
  const { startTrace, stopTrace } = useWebviewTracing();
  const { handleNavigationStateChange } = useWebViewBackHandler({ webViewRef: ref });

  // Without its cookies, one of our own pages would load for a guest. Other sites don't read them.
  const mayLoad = isCookiesInjected || !address || !isTrustedOrigin(getBaseUrl(address));

  // The order of props matters: what stands before the spread is a default that a caller may
  // override, what follows it is fixed.
  return (
    <View style={styles.container} testID={`${testID}-container`}>
      {mayLoad && (
        <PlatformWebView
          startInLoadingState
          allowsBackForwardNavigationGestures
          javaScriptEnabled
          sharedCookiesEnabled
          thirdPartyCookiesEnabled
          mixedContentMode="never"
          renderError={() => <PageError onRetry={() => page.current?.reload()} />}
          {...platformProps}
          ref={page}
          testID={testID}
          onLoadProgress={(event) => {
            if (event.nativeEvent.progress === 1) setIsLoading(false);
            onLoadProgress?.(event);
          }}
          onLoadStart={startTrace}
          onLoadEnd={(event) => {
            setIsLoading(false);
            stopTrace(event);
          }}
          onError={(event) => {
            // Lifts the cover so that the error page with its retry button can be seen.
            setIsLoading(false);
            void onError(event);
          }}
          onMessage={(event) => void onMessage(event, onMessageCallback)}
          onNavigationStateChange={(state) => {
            handleNavigationStateChange(state);
            onNavigationStateChange?.(state);
          }}
        />
      )}
      {(isLoading || !isCookiesInjected) && (
        <View style={styles.cover} testID={`${testID}-loading`}>
          <Spinner size="lg" />
        </View>
      )}
    </View>
  );
};

WebView.displayName = 'WebView';
