import { useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import { DEFAULT_FIXED_SECTION_PADDING } from './fixedSection';

type Result = { elevation: number } & Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle'>;

/** Keeps the banners above the scrolling sheet, where they can be swiped, until the sheet covers them. */
export const useElevationModifier = (): Result => {
  const [isCovered, setIsCovered] = useState(false);
  return {
    elevation: isCovered ? 0 : 1,
    onScroll: ({ nativeEvent }) => setIsCovered(nativeEvent.contentOffset.y > DEFAULT_FIXED_SECTION_PADDING),
    scrollEventThrottle: 16,
  };
};
