import { type RefObject, useRef } from 'react';
import { useBackKey } from '../navigation/useBackKey';

interface Options {
  webViewRef?: RefObject<{ goBack(): void } | null>;
}

/** Android's back key steps back in the page and never leaves the screen. */
export const useWebViewBackHandler = ({ webViewRef }: Options) => {
  const canGoBack = useRef(false);
  useBackKey(() => {
    if (canGoBack.current) webViewRef?.current?.goBack();
  });

  return {
    handleNavigationStateChange: (state: { canGoBack: boolean }) => {
      canGoBack.current = state.canGoBack;
    },
  };
};
