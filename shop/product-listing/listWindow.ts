/** How a list of product cards is drawn: little before it shows, and far enough ahead that a fast finger meets cards. */
export const listWindow = {
  initialNumToRender: 4,
  maxToRenderPerBatch: 4,
  updateCellsBatchingPeriod: 16,
  windowSize: 5,
};
