/*
 * Checks the picture's movement at rest, scrolled up and pulled down, including pulls beyond the
 * input ranges.
 */
import { getHeroMovement } from './heroMovement';

// At -1210, twice the scale range, the growth doubles too: 1 + 2 × 4 = 9.
it.each([
  [-1210, 9, -907.5],
  [-605, 5, -453.75],
  [-220, 2.45, -165],
  [0, 1, 0],
  [605, 1, 0],
  [2000, 1, 0],
])('grows and moves the picture evenly, however far it is pulled: scrolled to %d', (offset, scale, translateY) => {
  const movement = getHeroMovement(offset);
  expect(movement.scale).toBeCloseTo(scale, 2);
  expect(movement.translateY).toBeCloseTo(translateY, 2);
});
