import {
  type Alignment,
  calculateInRange,
  calculateNearTo,
  getElementVisibleWidth,
  getNudgeState,
  getTooltipState,
} from './placement';

interface Case {
  /** x, y, width and height. */
  trigger: [number, number, number, number];
  box: [number, number];
  alignment?: Alignment;
  offset?: [number, number];
}

const place = (
  getState: typeof getNudgeState,
  { trigger: [x, y, width, height], box, alignment = 'center', offset = [0, 0] }: Case,
) => getState(width, height, x, y, alignment, ...offset, ...box, 400, 800, 16);

it.each<[string, Case, object]>([
  [
    'below a trigger near the top left corner',
    { trigger: [20, 300, 40, 40], box: [288, 120] },
    { placement: 'bottom', position: 'start', left: 16, top: 356 },
  ],
  [
    'above a trigger near the bottom, aiming at its right end',
    { trigger: [340, 700, 40, 40], box: [288, 120], alignment: 'end' },
    { placement: 'top', position: 'end', left: 400 - 288 - 8, top: 700 - 120 - 16, arrowShift: 8 },
  ],
  [
    'above when there is as much room below',
    { trigger: [20, 380, 40, 40], box: [288, 120] },
    { placement: 'top', position: 'start', left: 16, top: 244 },
  ],
  [
    'moved by the offsets, which have no say in the choice of the side',
    { trigger: [20, 300, 40, 40], box: [288, 120], offset: [-18, -12] },
    { placement: 'bottom', position: 'start', left: 8, top: 344, arrowShift: -8 },
  ],
  [
    'in the window when it fits nowhere beside the trigger',
    { trigger: [20, 300, 40, 40], box: [288, 700] },
    { placement: 'top', position: 'end', left: 8, top: 8, arrowShift: 32 - 264 },
  ],
  [
    'in the window where a wide trigger ends before its edge, with the arrow still aiming at it',
    { trigger: [104, 500, 120, 40], box: [255, 60], alignment: 'end', offset: [-18, 0] },
    { placement: 'top', position: 'start', left: 400 - 255 - 8, top: 424, arrowShift: 182 - 137 },
  ],
])('places a nudge %s', (_, example, expected) => {
  expect(place(getNudgeState, example)).toEqual({ arrowShift: 0, ...expected });
});

it('places a tooltip beside a trigger that leaves no room above and below', () => {
  const tall = { trigger: [350, 200, 40, 400], box: [100, 300] } satisfies Case;
  expect(place(getTooltipState, tall)).toMatchObject({ placement: 'left', position: 'end', left: 234, top: 400 - 276 });
  expect(place(getTooltipState, { ...tall, trigger: [10, 200, 40, 400] })).toMatchObject({
    placement: 'right',
    left: 66,
  });
});

it('counts only the part of a trigger that is in the window', () => {
  expect([getElementVisibleWidth(40, 300, 400), getElementVisibleWidth(40, 380, 400)]).toEqual([40, 20]);
  expect(getElementVisibleWidth(40, -10, 400)).toBe(50);
});

it('takes a distance that is exactly as long as the box or the window', () => {
  expect([100, 400, 99, 401].map((distance) => calculateNearTo(distance, 100, 400))).toEqual([100, 400, 0, 0]);
  expect([50, 350, 20, 390].map((center) => calculateInRange(center, 100, 400))).toEqual([100, 100, 70, 60]);
});
