import { type RefObject, useEffect, useRef } from 'react';
import { BackHandler, Platform } from 'react-native';

interface Options {
  webViewRef?: RefObject<{ goBack(): void } | null>;
}

/** Android's back key steps back in the page and never leaves the screen. */
export const useWebViewBackHandler = ({ webViewRef }: Options) => {
  const canGoBack = useRef(false);

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (canGoBack.current) webViewRef?.current?.goBack();
      return true;
    });
    return () => subscription.remove();
  }, [webViewRef]);

  return {
    handleNavigationStateChange: (state: { canGoBack: boolean }) => {
      canGoBack.current = state.canGoBack;
    },
  };
};
