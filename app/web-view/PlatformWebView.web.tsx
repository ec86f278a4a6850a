/*
 * Shows a page in an iframe and reports on it through the props of the native web view. A new
 * address gives a load start, the frame's load event gives progress, load end and navigation
 * state, and messages posted by the page reach `onMessage`. Addresses pass through `toStandIn` on
 * the way into the frame and through `fromStandIn` on the way out.
 */
import { type CSSProperties, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { clearSiteData, fromStandIn, toStandIn } from './standInWebsites';

interface Handle {
  goBack(): void;
  reload(): void;
  stopLoading(): void;
  clearCache(): void;
}

/** White below the page, as on a device. */
const frameStyle: CSSProperties = { background: 'white', border: 0, flex: 1, width: '100%' };

/** The browser doesn't tell the address of another site's page: then the one that was asked for counts. */
const readPage = (frame: HTMLIFrameElement | null, address: string) => {
  // The answer when the frame can't be read: the requested address, no title and no way back.
  const page = { url: address, title: '', canGoBack: false, canGoForward: false, loading: false, lockIdentifier: 0 };
  // Not every browser has `navigation`; without it `canGoBack` is false.
  const shown = frame?.contentWindow as (Window & { navigation?: { canGoBack: boolean } }) | null | undefined;
  if (!shown) return page;
  try {
    // For a page of another origin these reads throw, which leads to the fallback.
    const { location, document, navigation } = shown;
    return { ...page, url: fromStandIn(location.href), title: document.title, canGoBack: !!navigation?.canGoBack };
  } catch {
    return page;
  }
};

/** The browser's web view: a frame whose page posts its messages to the window around it. */
export const PlatformWebView = ({ ref, source, testID, style, ...on }: WebViewProps & { ref?: Ref<Handle> }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = source && 'uri' in source ? source.uri : '';
  const html = source && 'html' in source ? source.html : undefined;

  // `extra` is spread last, so it overrides what was read from the frame.
  const tell = <Extra extends object>(handler: ((event: never) => void) | undefined, extra?: Extra) =>
    handler?.({ nativeEvent: { ...readPage(frame.current, address), ...extra } } as never);

  // The frame may still hold the previous page at this point, so the new address is laid over the
  // one read from it.
  const startLoading = useEffectEvent(() => tell(on.onLoadStart, { url: address, loading: true }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new address is a new load
  useEffect(() => startLoading(), [address]);

  // Other frames and scripts can post to this window too, so the sender must be this frame's own
  // window. Data that isn't a string is dropped.
  const receive = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender === frame.current?.contentWindow && typeof data === 'string') tell(on.onMessage, { data });
  });
  // Subscribes once per mount; the effect event still sees the handlers of the latest render.
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  // `clearCache` gives its caller nothing to await, so a rejection is swallowed here rather than
  // left unhandled.
  useImperativeHandle(ref, () => ({
    goBack: () => frame.current?.contentWindow?.history.back(),
    reload: () => frame.current?.contentWindow?.location.reload(),
    stopLoading: () => frame.current?.contentWindow?.stop(),
    clearCache: () => void clearSiteData('cache').catch(() => undefined),
  }));

  // An iframe reports no steps in between, so progress goes straight to 1.
  const endLoading = () => {
    tell(on.onLoadProgress, { progress: 1 });
    tell(on.onLoadEnd);
    on.onNavigationStateChange?.({ ...readPage(frame.current, address), navigationType: 'other' });
  };

  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      <iframe
        ref={frame}
        title="Web page"
        src={html === undefined ? toStandIn(address) || 'about:blank' : undefined}
        srcDoc={html}
        onLoad={endLoading}
        style={frameStyle}
      />
    </View>
  );
};
