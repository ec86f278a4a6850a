import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/** Ties what lies over the feed to it: the bar that follows its banner, and the button below the last card. */
export const useReactivationHomeScreenStyle = () => {
  const [reactivationBannerHeight, setReactivationBannerHeight] = useState(0);
  const [buttonHeight, setButtonHeight] = useState(0);

  return {
    /** 0 until the banner has told it. */
    reactivationBannerHeight,
    setReactivationBannerHeight,
    /** How far the feed is scrolled; lives on the UI thread. */
    reactivationBannerScrollY: useSharedValue(0),
    reactivationButtonOuterContainerStyle: { paddingBottom: buttonHeight },
    reactivationButtonOnLayout: ({ nativeEvent }: LayoutChangeEvent) => setButtonHeight(nativeEvent.layout.height),
  };
};
