import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlatformWebView } from './PlatformWebView';

interface Props {
  onCacheCleared: () => void;
}

/** Clears the cache that all web views share as soon as its own native view is there. */
export const EmptyPage = ({ onCacheCleared }: Props) => {
  const webView = useRef<ComponentRef<typeof PlatformWebView>>(null);

  const clearCache = () => {
    webView.current?.clearCache(true);
    onCacheCleared();
  };

  return (
    <View style={styles.hidden} aria-hidden pointerEvents="none">
      <PlatformWebView ref={webView} source={{ html: '<html></html>' }} onLoadEnd={clearCache} />
    </View>
  );
};

const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 0, height: 0, overflow: 'hidden' } });
