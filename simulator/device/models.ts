export type Platform = 'android' | 'ios';

export const SCREEN = { x: 0, y: 0, width: 390, height: 844 };

/** Nothing is laid out: every view counts as this large. */
export const LAYOUT = { x: 0, y: 0, width: 390, height: 200 };
export const BOX = Object.values(LAYOUT);

/** What the phone's own bars and its notch cover. */
export const edges = {
  android: { top: 24, bottom: 48, left: 0, right: 0 },
  ios: { top: 47, bottom: 34, left: 0, right: 0 },
};
