interface Scrolling {
  contentOffset: { y: number };
  contentSize: { height: number };
  layoutMeasurement: { height: number };
}

/** How far a list is scrolled, without what it gives way beyond its ends. */
export const getScrollPosition = ({ contentOffset, contentSize, layoutMeasurement }: Scrolling) => {
  'worklet';
  const end = Math.max(contentSize.height - layoutMeasurement.height, 0);
  return Math.min(Math.max(contentOffset.y, 0), end);
};

/** How far the header is pushed up after the list has moved: as far as the list, until only what sticks is left. */
export const collapseHeader = (offset: number, moved: number, collapsibleHeight: number) => {
  'worklet';
  return Math.min(Math.max(offset + moved, 0), Math.max(collapsibleHeight, 0));
};
