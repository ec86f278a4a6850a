import { Component, useEffect } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import type { WebViewErrorEvent } from 'react-native-webview/lib/WebViewTypes';

/** Stands in for the native web view in tests: every page has loaded at once. */
export class WebView extends Component<WebViewProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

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
  reload() {
    this.setState({ hasFailed: false });
  }
  stopLoading() {}
  clearCache() {}

  override render() {
    const { onError, renderError, ...props } = this.props;
    const fail = (event: WebViewErrorEvent) => {
      onError?.(event);
      this.setState({ hasFailed: true });
    };
    return (
      <View {...props} {...{ onError: fail }}>
        <Load onStart={() => this.load()} />
        {this.state.hasFailed && renderError?.(undefined, -2, '')}
      </View>
    );
  }
}

/** Loads the page in an effect, when the web view's ref is set: handlers of a loaded page use it. */
const Load = ({ onStart }: { onStart: () => void }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(onStart, []);
  return null;
};
