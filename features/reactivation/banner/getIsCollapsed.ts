/**
 * Whether the banner has scrolled so far away that the bar beneath it must be there: what is left of the banner is just
 * as high, so the bar appears from under it without a jump.
 */
export const getIsCollapsed = (scrollY: number, bannerHeight: number, barHeight: number) => {
  'worklet';
  return bannerHeight > 0 && scrollY >= bannerHeight - barHeight;
};
