/** The item whose start is nearest to a scroll offset; halfway the next one counts. */
export const getItemIndex = (offset: number, interval: number) => {
  'worklet';
  return interval > 0 ? Math.round(offset / interval) : 0;
};
