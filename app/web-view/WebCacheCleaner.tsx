import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';
import { onSignOut } from '../sign-out/onSignOut';
// Loaded here so that a sign-out also clears cookies from before this launch, when no page has been opened since.
import './openPages';
import { PlatformWebView } from './PlatformWebView';

const useWebCache = create(() => ({ isStale: false }));

onSignOut(() => useWebCache.setState({ isStale: true }));

/**
 * Empties the cache that all web pages share when a customer signs out, since the next one could be shown a page of theirs.
 * Only a mounted web view can do that: an invisible one comes up for it.
 */
export const WebCacheCleaner = () => {
  const isStale = useWebCache((state) => state.isStale);
  const webView = useRef<ComponentRef<typeof PlatformWebView>>(null);

  const clearCache = () => {
    webView.current?.clearCache(true);
    useWebCache.setState({ isStale: false });
  };

  return isStale ? (
    <View style={styles.hidden} aria-hidden pointerEvents="none">
      <PlatformWebView ref={webView} source={{ html: '<html></html>' }} onLoadEnd={clearCache} />
    </View>
  ) : null;
};

const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 0, height: 0, overflow: 'hidden' } });
