// Draws the pictures of the loyalty programme, the same for all brands: node tools/drawings/rewards.mjs
import { box, circle, GREEN, leaf, line, put, savePictures, shadow, shape, tomato } from './scenes.mjs';

const PURPLE = '#6F3792';
const LILAC = '#E1C8F0';
const AMBER = '#F2A03D';

/**
 * The drink is painted over the white glass and starts 30 units below its rim; the straw comes
 * after both.
 */
const glass = (colour, content = '') =>
  shape('M-34-60h68l-8 124q-1 8-9 8h-34q-8 0-9-8z', '#FFF') +
  shape('M-30-30h60l-6 92q-1 6-7 6h-34q-6 0-7-6z', colour) +
  line('M8-50l16-44', PURPLE, 7) +
  content;

/**
 * Centred on its origin, so put turns and scales it about its middle.
 */
const parcel =
  box(-50, -44, 100, 88, 8, '#D9A66C') + box(-12, -44, 24, 88, 0, '#C48F55') + box(14, 18, 26, 14, 3, '#FFF');

/**
 * The foods come first, so the bowl hides their lower parts. Without foods it is the empty bowl of
 * not-loading.
 */
const bowl = (colour, ...foods) =>
  foods.join('') + shape('M-72 0H72q0 60-50 66h-44q-50-6-50-66z', colour) + box(-80, -10, 160, 20, 10, '#FFF');

const percent =
  circle(0, 0, 40, AMBER) + circle(-13, -13, 7, '#FFF') + circle(13, 13, 7, '#FFF') + line('M14-16l-28 32', '#FFF', 7);

/**
 * The wheels come last and cover the lower edge of the body, which ends at 34, while they reach
 * from 18 to 54.
 */
const truck =
  box(-86, -50, 104, 84, 8, PURPLE) +
  shape('M26-26h34l26 30v30H26z', AMBER) +
  shape('M36-16h18l16 20H36z', '#FFF') +
  [-48, 48].map((x) => circle(x, 36, 18, '#343434') + circle(x, 36, 8, '#FFF')).join('');

const cake =
  shape('M-64 44h128V4q-64-40-128 0z', '#C48F55') +
  shape('M-64 8q64-40 128 0v14q-16 16-32 0-16 16-32 0-16 16-32 0-16 16-32 0z', '#FFF') +
  circle(0, -22, 13, '#E2503F') +
  box(-80, 44, 160, 10, 5, PURPLE);

/**
 * The lowest pancake ends at 30 + 18 = 48, exactly where the plate begins; the syrup and the
 * butter follow on top.
 */
const pancakes =
  [30, 10, -10].map((y) => box(-60, y, 120, 18, 9, '#D9A66C') + box(-60, y, 120, 7, 3, '#F7D9A8')).join('') +
  shape('M-34-10h68q8 30-4 30t-8-14-14 4-12-6-14 14-14-8z', AMBER) +
  box(-14, -24, 28, 16, 4, '#FFF3B8') +
  box(-82, 48, 164, 10, 5, PURPLE);

/**
 * The keys become file names, and each thing is placed on a square of 240. Where there are two
 * glasses, the second is smaller and painted over the first.
 */
const things = {
  'free-shipping': put(120, 122, truck),
  'free-breakfast': put(120, 112, pancakes),
  'free-dessert': put(120, 112, cake),
  'free-shakes': put(92, 122, glass('#E8B4C8')) + put(152, 122, glass('#8A5A3C'), { scale: 0.9 }),
  'free-juice': put(92, 122, glass(AMBER)) + put(152, 122, glass(GREEN), { scale: 0.9 }),
  'premium-meals': put(
    120,
    118,
    bowl(PURPLE, put(-34, 4, leaf()), put(34, 4, leaf('#96C83C')), put(0, -18, tomato, { scale: 0.8 })),
  ),
  'add-ons': put(104, 124, parcel) + circle(168, 76, 30, GREEN) + line('M154 76h28M168 62v28', '#FFF', 8),
  'box-discount': put(108, 132, parcel) + put(164, 78, percent, { scale: 0.9 }),
  'not-loading': put(120, 118, bowl(PURPLE)),
};

/**
 * The pale circle and the shadow lie behind the thing; the corners of the square stay transparent.
 */
const onGround = (thing) => circle(120, 120, 104, '#FFFFFF80') + put(120, 188, shadow(78)) + thing;

/**
 * The lid covers the top of the box and the ribbon runs over both. The box ends at 90, so in the
 * header its foot is at 346 + 90 * 1.1 = 445, right on the shadow at 446.
 */
const gift =
  box(-90, -50, 180, 140, 12, LILAC) +
  box(-102, -84, 204, 44, 10, '#FFF') +
  box(-18, -84, 36, 174, 0, AMBER) +
  shape('M0-84C-44-80-84-96-78-126-70-160-12-150 0-84zM0-84C44-80 84-96 78-126 70-160 12-150 0-84z', AMBER);

// Dark behind the white button that closes the screen.
const header = [
  box(0, 0, 900, 600, 0, PURPLE),
  circle(450, 310, 268, '#FFFFFF26'),
  put(450, 446, shadow(290)),
  put(450, 346, gift, { scale: 1.1 }),
  put(232, 366, parcel, { scale: 1.4 }),
  put(668, 372, bowl(AMBER, put(-34, 4, leaf()), put(34, 4, leaf('#96C83C')), put(0, -18, tomato, { scale: 0.8 })), {
    scale: 1.1,
  }),
  put(300, 176, percent, { turn: -12 }),
  put(612, 170, glass(AMBER), { turn: 10, scale: 0.8 }),
].join('');

/**
 * The calls below pass the same size here and to savePictures, so one unit is one pixel.
 */
const draw = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

await savePictures([
  ['loyalty-program/header', 900, 600, draw(900, 600, header)],
  ...Object.entries(things).map(([name, thing]) => [
    `loyalty-program/${name}`,
    240,
    240,
    draw(240, 240, onGround(thing)),
  ]),
]);
