/*
 * Gives each loyalty logo as coloured layers, painted from first to last, in the same form as the
 * flags.
 */
import { area, circle, place, rect, star, stroke, toText, union, without } from './shapes.mjs';

/**
 * The tip lies at 12, 11.6, close to the middle of the grid, so quarter turns bring the four tips
 * together.
 */
const heart = 'M12 11.6C9.3 9.8 8.3 8.6 8.3 7a1.9 1.9 0 0 1 3.7-.6A1.9 1.9 0 0 1 15.7 7c0 1.6-1 2.8-3.7 4.6z';
/**
 * The second turn moves the hearts onto the diagonals, which leaves the upright and level gaps
 * free for the cross cut out of them below.
 */
const clover = place(
  [0, 90, 180, 270].map((turn) => place(heart, { turn })),
  { turn: 45, scale: 1.2 },
);

const PURPLE = '#6f3792';
const LILAC = '#9a66b8';
const AMBER = '#f2a03d';

export const logoLayers = {
  // A clover of four hearts on a coin.
  LoyaltySubmark24: [
    [PURPLE, toText(area(circle(12, 12, 11)))],
    ['#ffffff', toText(without(union(...clover.map(area)), stroke('M12 2v20M2 12h20', 1.2)))],
  ],
  LoyaltyMeal24: [
    ['#3c9a4b', 'M4 11a4.5 4.5 0 0 1 9 0z'],
    [AMBER, 'M10.5 11a4.5 4.5 0 0 1 9 0z'],
    ['#e2503f', circle(10.4, 8.4, 1.9)],
    [PURPLE, 'M3 12h18a9 9 0 0 1-5.5 8.3V21h-7v-.7A9 9 0 0 1 3 12z'],
    [LILAC, rect(2, 10.8, 20, 2.2, 1.1)],
  ],
  LoyaltyMedal24: [
    [AMBER, 'M7.4 13 4 21.4l3.5-.6 2 2.6L12 16zM16.6 13l3.4 8.4-3.5-.6-2 2.6L12 16z'],
    [PURPLE, circle(12, 9, 7.5)],
    [LILAC, circle(12, 9, 5.8)],
    ['#ffffff', star(12, 9.2, 4)],
  ],
  LoyaltyGift24: [
    [AMBER, 'M12 7.5C8.5 7.8 5.6 6.6 6 4.2 6.5 1.6 11 2.2 12 7.5zM12 7.5c3.5.3 6.4-.9 6-3.3C17.5 1.6 13 2.2 12 7.5z'],
    [PURPLE, rect(4, 11, 16, 10.5, 1.2)],
    [LILAC, rect(3, 7.5, 18, 4, 1)],
    [AMBER, rect(10.5, 7.5, 3, 14)],
  ],
};
