import { useState } from 'react';
import type { ScrollViewProps } from 'react-native';

type Result = { elevation: number } & Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle'>;

/** The banners lie on top, where they can be swiped, until the sheet is pushed over them. */
export const useElevationModifier = (): Result => {
  const [isCovered, setIsCovered] = useState(false);
  return {
    elevation: isCovered ? 0 : 1,
    onScroll: ({ nativeEvent }) => setIsCovered(nativeEvent.contentOffset.y > 0),
    scrollEventThrottle: 16,
  };
};
