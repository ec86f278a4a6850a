import { useSyncExternalStore } from 'react';
import { Dimensions, PixelRatio } from 'react-native';

export const MAX_FONT_SCALE = 2;

/** Grows a size with the system's font size, at most twofold. Components take `useFontScale`, which redraws them. */
export const accessibilityScale = (size: number) =>
  size * Math.min(Math.max(PixelRatio.getFontScale(), 1), MAX_FONT_SCALE);

const getFontScale = () => accessibilityScale(1);

const followFontScale = (onChange: () => void) => {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** How much larger than normal the system's font size is, from 1 to 2. A change draws the component anew. */
export const useFontScale = () => useSyncExternalStore(followFontScale, getFontScale);
