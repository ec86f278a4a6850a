import { PixelRatio } from 'react-native';

export const MAX_FONT_SCALE = 2;

/** Grows a size with the system's font size, at most twofold. Reads the font size anew at every call. */
export const accessibilityScale = (size: number) =>
  size * Math.min(Math.max(PixelRatio.getFontScale(), 1), MAX_FONT_SCALE);
