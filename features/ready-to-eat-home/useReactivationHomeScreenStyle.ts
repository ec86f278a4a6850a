import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/** Measurements that the reactivation banner, the floating button and the feed share. */
export const useReactivationHomeScreenStyle = () => {
  const [reactivationBannerHeight, setReactivationBannerHeight] = useState(0);
  const [buttonHeight, setButtonHeight] = useState(0);

  return {
    /** 0 until the banner is laid out. */
    reactivationBannerHeight,
    setReactivationBannerHeight,
    /** The feed's scroll offset. Read on the UI thread, so that the banner's bar keeps up with the finger. */
    reactivationBannerScrollY: useSharedValue(0),
    reactivationButtonOuterContainerStyle: { paddingBottom: buttonHeight },
    reactivationButtonOnLayout: ({ nativeEvent }: LayoutChangeEvent) => setButtonHeight(nativeEvent.layout.height),
  };
};
