// Draws the pictures of the onboarding in each brand's colours: node tools/drawings/onboarding.mjs
import {
  box,
  carrot,
  check,
  circle,
  GREEN,
  leaf,
  line,
  put,
  savePictures,
  shadow,
  shape,
  steam,
  tomato,
} from './scenes.mjs';

/**
 * The keys become file names. The flag isReadyToEat swaps the bag of groceries for a warm meal in
 * the first welcome picture.
 */
const brands = {
  tovalo: { ground: '#E4FABF', main: '#067A46', accent: '#96DC14', letter: 'T' },
  korvane: { ground: '#F6ECC7', main: '#141414', accent: '#FFC800', letter: 'K', isReadyToEat: true },
  ambrivo: { ground: '#EBF4E1', main: '#557F27', accent: '#C84660', letter: 'A', isReadyToEat: true },
  dunmoric: { ground: '#FADBD1', main: '#C10500', accent: '#FFB23E', letter: 'D' },
  simbrel: { ground: '#C8EAEA', main: '#007785', accent: '#FFB23E', letter: 'S' },
  pellatra: { ground: '#DDEADD', main: '#42693D', accent: '#F2A03D', letter: 'P' },
};

/**
 * Drawn about its own origin with a radius of 100, so put can place and scale it. The faint circle
 * 8 units lower is its shadow.
 */
const plate = (colour, ...foods) =>
  circle(0, 8, 102, '#0001') + circle(0, 0, 100, '#FFF') + circle(0, 0, 76, colour) + foods.join('');
/**
 * The furthest piece lies about 35 from the middle and has a radius of 15, so all four stay well
 * inside the coloured circle of 76.
 */
const bites = (colour) =>
  [
    [-34, 10],
    [-8, 34],
    [24, 22],
    [-14, -4],
  ]
    .map(([x, y]) => circle(x, y, 15, colour))
    .join('');

/**
 * The vegetables come before the bag, whose front then hides their lower ends.
 */
const groceries = ({ main, accent }) => [
  put(450, 486, shadow(170)),
  put(370, 218, carrot, { turn: -14 }),
  put(452, 306, leaf(), { turn: -6, scale: 1.7 }),
  put(476, 300, leaf(accent), { turn: 26, scale: 1.5 }),
  put(540, 262, tomato),
  shape('M310 270h280l-16 210q-1 8-9 8H335q-8 0-9-8z', '#D9A66C'),
  shape('M310 270h280l-3 34H313z', '#C48F55'),
  circle(450, 392, 44, main),
  put(450, 420, leaf('#FFF'), { scale: 0.6 }),
];

/**
 * Takes the same colours as groceries, so either can be the first scene of a brand. The steam
 * starts at y 214 and rises 80 units, above the food.
 */
const warmMeal = ({ main, accent }) => [
  put(450, 446, shadow(210)),
  put(450, 214, steam(main)),
  shape('M250 262h400l-26 158q-3 20-23 20H299q-20 0-23-20z', main),
  box(236, 236, 428, 40, 20, '#FFF'),
  shape('M262 240q96-62 190 0z', accent),
  shape('M462 240q36-50 86-24t84 24z', GREEN),
  ...[300, 345, 390].map((x) => circle(x, 226, 13, '#E2503F')),
  box(360, 320, 180, 56, 28, '#FFF'),
  box(392, 343, 116, 10, 5, accent),
];

/**
 * The middle plate comes last and lies over the other two: it begins at 450 - 140 = 310, while the
 * left one reaches to 270 + 105 = 375.
 */
const dishes = ({ main, accent }) => [
  put(270, 318, plate('#F7D9A8', bites('#E2503F'), put(8, 20, leaf(), { turn: 40, scale: 0.6 })), { scale: 1.05 }),
  put(630, 318, plate('#D8EBC9', bites(accent), put(-4, 24, leaf(), { turn: -30, scale: 0.6 })), { scale: 1.05 }),
  put(
    450,
    288,
    plate(
      '#FBEFD9',
      shape('M-52 8C-58-34 0-52 34-34S60 24 20 38-46 44-52 8z', '#F2906B'),
      line('M-24-20l12 44M4-30l12 50', '#FFF8', 7),
      put(30, 44, leaf(main), { turn: 70, scale: 0.5 }),
    ),
    { scale: 1.4 },
  ),
];

/**
 * A leaf grows upwards from its origin, so y 364 sets the feet of the three leaves just below the
 * rim at 360.
 */
const extras = ({ main, accent }) => [
  put(450, 462, shadow(260)),
  shape('M296 190h56v48q22 20 22 60v142q0 18-18 18h-64q-18 0-18-18V298q0-40 22-60z', accent),
  box(290, 168, 68, 32, 8, main),
  box(274, 318, 100, 72, 0, '#FFF'),
  put(324, 376, leaf(main), { scale: 0.45 }),
  shape('M410 300h180q0 0-8 38l-20 108q-2 12-14 12h-96q-12 0-14-12l-20-108z', '#D9A66C'),
  shape('M396 312c-8-46 24-62 44-58 6-44 54-62 84-36 40-14 66 20 54 48 26 4 30 46 6 46z', '#FFF'),
  circle(502, 204, 22, '#E2503F'),
  ...[
    [440, 284],
    [490, 262],
    [545, 288],
  ].map(([x, y]) => circle(x, y, 7, main)),
  shape('M604 360h140q0 98-70 98t-70-98z', main),
  put(640, 364, leaf(), { turn: -24, scale: 0.8 }),
  put(680, 364, leaf(accent), { turn: 4, scale: 0.8 }),
  put(712, 364, leaf(), { turn: 28, scale: 0.7 }),
];

/**
 * A day gets the accent where row plus column divides by three: the first and last in the top row,
 * the third in the next and the second in the bottom one. The round tick covers the lower right
 * corner, so it has to come last.
 */
const calendar = ({ main, accent }) => [
  put(450, 484, shadow(190)),
  box(290, 168, 320, 300, 28, '#FFF'),
  shape('M290 236v-40q0-28 28-28h264q28 0 28 28v40z', main),
  ...[370, 530].map((x) => box(x - 9, 140, 18, 56, 9, accent)),
  ...[280, 344, 408].flatMap((y, row) =>
    [336, 405, 474, 543].map((x, column) => box(x - 20, y - 20, 44, 44, 10, (row + column) % 3 ? '#0000000D' : accent)),
  ),
  circle(610, 424, 74, main),
  put(608, 426, check, { scale: 2 }),
];

const spark = shape('M0-60Q8-8 60 0 8 8 0 60-8 8-60 0-8-8 0-60z', '#FFF');

/** A phone, with something on its screen; the lower edge of the picture lies behind a card. */
const phone = ({ main, accent }, ...content) => [
  box(290, 90, 320, 600, 48, main),
  box(310, 110, 280, 560, 32, '#FFF'),
  box(400, 124, 100, 18, 9, main),
  put(250, 200, spark, { scale: 0.7 }),
  put(676, 300, spark),
  put(640, 140, spark, { scale: 0.4 }),
  circle(226, 430, 16, accent),
  circle(700, 480, 22, accent),
  ...content,
];

/**
 * Has the same three keys as a brand, so phone and scene take it unchanged.
 */
const snapColours = { ground: '#F9D9B8', main: '#2F2F46', accent: '#F0743C' };
const { main: ink, accent: orange } = snapColours;
/**
 * Both bars start at x 346 on a screen that runs from 310 to 590, so the longer one leaves 36
 * units free on each side.
 */
const rows = (y) => box(346, y, 208, 18, 9, '#0000001A') + box(346, y + 34, 140, 18, 9, '#0000000F');
/**
 * Centred on its origin, which lets the icon below use it without put, in a viewBox that starts at
 * -150.
 */
const bolt = shape('M14-92L-58 14H-8L-18 92 58-20H6z', '#FFF');

/**
 * The position in this list gives the file its number, so a new order renames the pictures.
 */
const snapScenes = [
  phone(snapColours, circle(450, 340, 104, orange), put(450, 340, bolt), rows(490)),
  phone(
    snapColours,
    put(450, 320, plate('#D8EBC9', bites('#E2503F'), put(8, 26, leaf(), { turn: 40, scale: 0.6 })), { scale: 1.1 }),
    rows(470),
    box(346, 552, 208, 56, 28, orange),
  ),
  phone(
    snapColours,
    ...[200, 300, 400].map((y) => box(346, y, 208, 76, 18, '#0000000F') + circle(386, y + 38, 20, orange)),
    circle(560, 520, 70, ink),
    put(558, 522, check, { scale: 2 }),
  ),
];

/**
 * The ground and the pale circle come first, behind the content. The circle follows the height:
 * its middle is at 310 for 600 and at 460 for 900.
 */
const scene = (content, { ground }, height = 600) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 900 ${height}">${box(0, 0, 900, height, 0, ground)}${circle(450, height / 2 + 10, 268, '#FFFFFF80')}${content.join('')}</svg>`;

const snapIcon = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-150 -150 300 300">${box(-150, -150, 300, 300, 66, orange)}${bolt}</svg>`;

/**
 * The generic sans-serif leaves the choice of font to the machine that runs the browser, so the
 * letter can look different elsewhere.
 */
const logo = ({ main, letter }) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">${box(0, 0, 96, 96, 22, main)}<text x="48" y="70" text-anchor="middle" font-family="sans-serif" font-weight="bold" font-size="62" fill="#FFF">${letter}</text></svg>`;

/**
 * Each brand gives five pictures, a logo and four numbered scenes. The scene functions take the
 * brand and return lists of SVG text, which scene joins.
 */
const brandPictures = Object.entries(brands).flatMap(([name, brand]) => [
  [`notifications/${name}`, 96, 96, logo(brand)],
  ...[brand.isReadyToEat ? warmMeal : groceries, dishes, extras, calendar].map((draw, index) => [
    `welcome/${name}-${index + 1}`,
    900,
    600,
    scene(draw(brand), brand),
  ]),
]);

// The phones reach down to y 690, so their scenes are made 900 high instead of the usual 600.
// Width and height match the viewBox there, while the icon goes from 300 units to 207 pixels.
await savePictures([
  ...brandPictures,
  ...snapScenes.map((content, index) => [`snap/${index + 1}`, 900, 900, scene(content, snapColours, 900)]),
  ['snap/icon', 207, 207, snapIcon],
]);
