// A .tsx file, though it holds no markup: only then does the bundler find PlatformWebView.web.tsx for browsers.
export { WebView as PlatformWebView } from 'react-native-webview';
