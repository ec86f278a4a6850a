import { Component, useEffect } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

/** Stands in for the native web view in tests: every page has loaded at once. */
export class WebView extends Component<WebViewProps> {
  load() {
    const { source, onLoadStart, onLoadProgress, onLoadEnd, onNavigationStateChange } = this.props;
    const url = source && 'uri' in source ? source.uri : 'about:blank';
    const page = { url, title: '', canGoBack: false, canGoForward: false, loading: false, lockIdentifier: 0 };
    const report = (handler: ((event: never) => void) | undefined, type: string, extra?: object) =>
      handler?.({ type, nativeEvent: { ...page, ...extra } } as never);

    report(onLoadStart, 'topLoadingStart', { loading: true });
    report(onLoadProgress, 'topLoadingProgress', { progress: 1 });
    report(onLoadEnd, 'topLoadingFinish');
    onNavigationStateChange?.({ ...page, navigationType: 'other' });
  }

  goBack() {}
  reload() {}
  stopLoading() {}
  clearCache() {}

  override render() {
    return (
      <View {...this.props}>
        <Load onStart={() => this.load()} />
      </View>
    );
  }
}

/** Later than the class's own mounting: by the time a page loads, its web view's handle is there. */
const Load = ({ onStart }: { onStart: () => void }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(onStart, []);
  return null;
};
