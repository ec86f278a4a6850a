export interface Extent {
  x: number;
  width: number;
}

/** Where a row of the given width must be scrolled to for an item to stand in its middle; may lie beyond its ends. */
export const getCenteringOffset = ({ x, width }: Extent, rowWidth: number) => x - rowWidth / 2 + width / 2;
