export type Placement = 'top' | 'bottom' | 'left' | 'right';
export type Alignment = 'start' | 'center' | 'end';

export interface PopoverPlace {
  /** The side of the trigger on which the box sits. */
  placement: Placement;
  /** Where along that side the box has its arrow: near its start, in the middle or near its end. */
  position: Alignment;
  top: number;
  left: number;
  /** How far the arrow stands from its usual place, since the window's edge has moved the box. */
  arrowShift: number;
}

/** The arrow's height. It is twice as wide. */
export const ARROW_SIZE = 8;

const ALIGNMENT_SHARE = { start: 0, center: 0.5, end: 1 } as const satisfies Record<Alignment, number>;

export const getElementVisibleWidth = (width: number, x: number, windowWidth: number) => {
  if (x < 0) return width - x;
  return x + width <= windowWidth ? width : windowWidth - x;
};

/** The middle of the part of the trigger that is in the window. */
export const getTriggerCoordinate = (width: number, height: number, x: number, y: number, windowWidth: number) => ({
  x: x + getElementVisibleWidth(width, x, windowWidth) / 2,
  y: y + height / 2,
});

/** A free distance that is too short for the box, or longer than the window, counts as none. */
export const calculateNearTo = (distance: number, size: number, limit: number) =>
  size <= distance && distance <= limit ? distance : 0;

/** How much of a box centred on a point lies between 0 and the limit. */
export const calculateInRange = (center: number, size: number, limit: number) => {
  if (center - size / 2 < 0) return center + size / 2;
  if (center + size / 2 > limit) return limit - center + size / 2;
  return size;
};

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

export const createAreaObject = <Id extends string>(id: Id, width: number, height: number) => ({
  id,
  area: width * height,
});

const createGetState =
  (isBesideAllowed: boolean) =>
  (
    width: number,
    height: number,
    x: number,
    y: number,
    alignment: Alignment,
    offsetX: number,
    offsetY: number,
    boxWidth: number,
    boxHeight: number,
    windowWidth: number,
    windowHeight: number,
    gap: number,
  ): PopoverPlace => {
    const center = getTriggerCoordinate(width, height, x, y, windowWidth);
    const nearX = (distance: number) => calculateNearTo(distance, boxWidth, windowWidth);
    const nearY = (distance: number) => calculateNearTo(distance, boxHeight, windowHeight);

    const alongX = {
      end: nearX(center.x + width / 2),
      center: calculateInRange(center.x, boxWidth, windowWidth),
      start: nearX(windowWidth - center.x + width / 2),
    };
    const above = nearY(center.y - height / 2);
    const below = nearY(windowHeight - center.y - height / 2);
    const candidates = [
      createAreaObject('top-end', alongX.end, above),
      createAreaObject('top-center', alongX.center, above),
      createAreaObject('top-start', alongX.start, above),
      createAreaObject('bottom-end', alongX.end, below),
      createAreaObject('bottom-center', alongX.center, below),
      createAreaObject('bottom-start', alongX.start, below),
    ] as { id: `${Placement}-${Alignment}`; area: number }[];

    if (isBesideAllowed) {
      const alongY = {
        end: nearY(center.y + height / 2),
        center: calculateInRange(center.y, boxHeight, windowHeight),
        start: nearY(windowHeight - center.y + height / 2),
      };
      const before = nearX(center.x - width / 2);
      const after = nearX(windowWidth - center.x - width / 2);
      candidates.push(
        createAreaObject('left-end', alongY.end, before),
        createAreaObject('left-center', alongY.center, before),
        createAreaObject('left-start', alongY.start, before),
        createAreaObject('right-end', alongY.end, after),
        createAreaObject('right-center', alongY.center, after),
        createAreaObject('right-start', alongY.start, after),
      );
    }

    // Of equal areas the first in the list wins.
    const best = candidates.reduce((largest, candidate) => (candidate.area > largest.area ? candidate : largest));
    const [placement, position] = best.id.split('-') as [Placement, Alignment];

    const arrowOffset = (length: number) =>
      ({ start: gap + ARROW_SIZE, center: length / 2, end: length - gap - ARROW_SIZE })[position];
    const margin = gap / 2;
    const alignedLeft = x + width * ALIGNMENT_SHARE[alignment] - arrowOffset(boxWidth);
    const alignedTop = y + height * ALIGNMENT_SHARE[alignment] - arrowOffset(boxHeight);
    const distance = ARROW_SIZE + margin;
    const corner = {
      top: { left: alignedLeft, top: y - boxHeight - distance },
      bottom: { left: alignedLeft, top: y + height + distance },
      left: { left: x - boxWidth - distance, top: alignedTop },
      right: { left: x + width + distance, top: alignedTop },
    }[placement];

    const wanted = { left: corner.left + offsetX, top: corner.top + offsetY };
    const left = clamp(wanted.left, margin, Math.max(margin, windowWidth - boxWidth - margin));
    const top = clamp(wanted.top, margin, Math.max(margin, windowHeight - boxHeight - margin));

    // The arrow goes on aiming at the trigger, as far as the box reaches.
    const isBeside = placement === 'left' || placement === 'right';
    const length = isBeside ? boxHeight : boxWidth;
    const arrow = arrowOffset(length);
    const target = arrow + (isBeside ? wanted.top - top : wanted.left - left);
    const arrowShift = clamp(target, ARROW_SIZE + margin, length - ARROW_SIZE - margin) - arrow;

    return { placement, position, left, top, arrowShift };
  };

/** Places a box above or below its trigger, wherever it has most room. */
export const getNudgeState = createGetState(false);

/** Places a box on any side of its trigger, wherever it has most room. */
export const getTooltipState = createGetState(true);
