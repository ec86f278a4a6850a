/** In less room than this, a tag's shortened text would say nothing. */
export const MIN_TAG_WIDTH = 35;
const SPACING = 4;

/** How a tag is drawn: at its own width, cut to the room that is left, or not at all. */
export type Fit = 'whole' | 'squeezed' | 'hidden';

/**
 * Lays tags into a row one after another, until one doesn't fit whole: that one gets what room is left, if it is enough,
 * and none comes after it. A tag that was not measured yet is drawn whole, so that it can be.
 */
export const fitSlots = (rowWidth: number, widths: readonly (number | undefined)[]): Fit[] => {
  const fits: Fit[] = [];
  let room = rowWidth;
  for (const [index, width] of widths.entries()) {
    if (!rowWidth || width === undefined) {
      fits.push('whole');
      continue;
    }
    const need = index < widths.length - 1 ? width + SPACING : width;
    if (need > room) {
      fits.push(room >= MIN_TAG_WIDTH ? 'squeezed' : 'hidden');
      break;
    }
    fits.push('whole');
    room -= need;
  }
  return widths.map((_, index) => fits[index] ?? 'hidden');
};
