import { area, circle, place, stroke, toText, union, without } from './shapes.mjs';

const heart = 'M12 11.6C9.3 9.8 8.3 8.6 8.3 7a1.9 1.9 0 0 1 3.7-.6A1.9 1.9 0 0 1 15.7 7c0 1.6-1 2.8-3.7 4.6z';
const clover = place(
  [0, 90, 180, 270].map((turn) => place(heart, { turn })),
  { turn: 45, scale: 1.2 },
);

export const logoLayers = {
  // A clover of four hearts on a coin.
  LoyaltySubmark24: [
    ['#6f3792', toText(area(circle(12, 12, 11)))],
    ['#ffffff', toText(without(union(...clover.map(area)), stroke('M12 2v20M2 12h20', 1.2)))],
  ],
};
