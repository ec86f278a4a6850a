// Ends like its browser twin: the bundler looks for twins only among files with the same ending.
export { WebView as PlatformWebView } from 'react-native-webview';
