export type Platform = 'android' | 'ios';

export const SCREEN = { x: 0, y: 0, width: 390, height: 844 };

/** What the phone's own bars and its notch cover. */
export const edges = {
  android: { top: 24, bottom: 48, left: 0, right: 0 },
  ios: { top: 47, bottom: 34, left: 0, right: 0 },
};
