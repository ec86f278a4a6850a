/*
 * Builds for each flag a list of layers, each a colour with its path text, to be painted from
 * first to last. Colours and shapes go through one function that cuts them to a shared rounded
 * frame, so stripes and crosses may run past the flag. Most helpers count y from the top of the
 * flag, while shapes made directly have to add TOP themselves. The same translucent edge is put on
 * top of every list at the end.
 */
import { area, circle, polygon, rect, star, stroke, toText, union, within, without } from './shapes.mjs';

// Three by two, in the middle of the square.
const WIDTH = 24;
const HEIGHT = 16;
/**
 * Centres the flag in the square: (24 - 16) / 2 = 4.
 */
const TOP = 4;
const frame = area(rect(0, TOP, WIDTH, HEIGHT, 2));
const white = '#ffffff';

/**
 * Cutting happens before the path becomes text, so corners are already rounded in the result and
 * need no mask.
 */
const layer = (colour, path) => [colour, toText(within(path, frame))];
const box = (colour, x, y, width, height) => layer(colour, area(rect(x, TOP + y, width, height)));
const whole = (colour) => box(colour, 0, 0, WIDTH, HEIGHT);

// Each stripe reaches to the far edge under the next one, so that no hairline opens between two of them.
const standing = (...colours) =>
  colours.map((colour, i) => box(colour, (i * WIDTH) / colours.length, 0, WIDTH, HEIGHT));
/**
 * Three colours start at 0, 5.33 and 10.67. Each box is 16 high, so the last one would end at
 * 26.67 if the frame did not cut it.
 */
const lying = (...colours) => colours.map((colour, i) => box(colour, 0, (i * HEIGHT) / colours.length, WIDTH, HEIGHT));

/**
 * Here x and y are the middle of the bars. With x 8 and thickness 2.3 the upright bar runs from
 * 6.85 to 9.15.
 */
const cross = (colour, x, y, thickness) =>
  layer(
    colour,
    area([rect(x - thickness / 2, TOP, thickness, HEIGHT), rect(0, TOP + y - thickness / 2, WIDTH, thickness)]),
  );

/**
 * Fills a field of the given size at the top left, so it serves both as a whole flag and as the 12
 * by 8 corner of another.
 */
const unionJack = (width, height) => {
  // Stroke widths are counted in thirtieths of the height. At height 16 the white upright cross is
  // 5.33 wide and the red one on it 3.2.
  const thirtieth = height / 30;
  const [middle, centre, bottom] = [width / 2, TOP + height / 2, TOP + height];
  const field = area(rect(0, TOP, width, height));
  const diagonals = `M0 ${TOP}L${width} ${bottom}M${width} ${TOP}L0 ${bottom}`;
  const upright = `M${middle} ${TOP}V${bottom}M0 ${centre}H${width}`;
  const flat = { cap: 'BUTT' };
  // The red diagonal lies on one side of the white one and changes sides in the middle.
  const sides = area([
    polygon([middle, centre], [width, centre], [width, bottom]),
    polygon([middle, centre], [middle, bottom], [0, bottom]),
    polygon([middle, centre], [0, centre], [0, TOP]),
    polygon([middle, centre], [middle, TOP], [width, TOP]),
  ]);
  // The strokes are cut to the field as well as to the frame, as the ends of the diagonals would
  // otherwise spill into the rest of a flag that has this in its corner.
  return [
    layer('#012169', field),
    layer(white, within(union(stroke(diagonals, 6 * thirtieth, flat), stroke(upright, 10 * thirtieth, flat)), field)),
    layer(
      '#c8102e',
      within(union(within(stroke(diagonals, 4 * thirtieth, flat), sides), stroke(upright, 6 * thirtieth, flat)), field),
    ),
  ];
};

/**
 * The right half of the leaf, from the tip down to the stalk, as offsets from the middle of the
 * flag.
 */
const mapleLeaf = [
  [0, -20],
  [3.5, -13.2],
  [7.6, -15.2],
  [5.5, -4.6],
  [10.2, -9.4],
  [11.6, -6.6],
  [17.4, -7.8],
  [15.4, -1.6],
  [18, -0.2],
  [8.4, 7.8],
  [9.6, 11.4],
  [0.8, 10],
  [0.8, 19],
];
/**
 * The mirrored half is reversed so that the outline goes on from the foot of the stalk up the left
 * side. Scaled by 0.3, the tip at -20 lands on y 12 - 6 = 6.
 */
const leaf = polygon(
  ...[...mapleLeaf, ...mapleLeaf.map(([x, y]) => [-x, y]).reverse()].map(([x, y]) => [12 + x * 0.3, TOP + 8 + y * 0.3]),
);

const southernCross = [
  [18, 3],
  [15.2, 7.2],
  [20.8, 6.4],
  [18, 13],
];

/**
 * New Zealand draws these twice, white at radius 1.9 and red at 1.2 on top, which leaves a white
 * rim.
 */
const crossStars = (radius, shape) => southernCross.map(([x, y]) => star(x, TOP + y, radius, shape));

const flags = {
  AustraliaM24px: [
    whole('#012169'),
    ...unionJack(12, 8),
    layer(
      white,
      area([
        star(6, TOP + 12, 2.3, { points: 7, inner: 0.5 }),
        ...crossStars(1.3, { points: 7, inner: 0.5 }),
        star(19.6, TOP + 9.2, 0.8),
      ]),
    ),
  ],
  AustriaM24px: lying('#c8102e', white, '#c8102e'),
  BelgiumM24px: standing('#000000', '#fdda24', '#ef3340'),
  CanadaM24px: [whole('#d80621'), box(white, 6, 0, 12, HEIGHT), layer('#d80621', area(leaf))],
  DkM24px: [whole('#c8102e'), cross(white, 8, 8, 2.3)],
  FranceM24px: standing('#000091', white, '#e1000f'),
  GermanyM24px: lying('#000000', '#dd0000', '#ffcc00'),
  IrelandM24px: standing('#169b62', white, '#ff883e'),
  ItalyM24px: standing('#008c45', white, '#cd212a'),
  LuxembourgM24px: lying('#ef3340', white, '#00a3e0'),
  NetherlandsM24px: lying('#ae1c28', white, '#21468b'),
  NewzealandM24px: [
    whole('#012169'),
    ...unionJack(12, 8),
    layer(white, area(crossStars(1.9))),
    layer('#c8102e', area(crossStars(1.2))),
  ],
  NorwayM24px: [whole('#ba0c2f'), cross(white, 8.7, 8, 4), cross('#00205b', 8.7, 8, 2)],
  SeM24px: [whole('#006aa7'), cross('#fecc02', 9, 8, 3.2)],
  SpainM24px: [
    whole('#aa151b'),
    box('#f1bf00', 0, 4, WIDTH, 8),
    // The arms: a crown over a shield between two pillars.
    layer(
      '#aa151b',
      area([
        rect(6.2, TOP + 6.9, 3.6, 2),
        'M6.2 12.9h3.6v.5a1.8 1.8 0 0 1-3.6 0z',
        rect(4.6, TOP + 6.5, 0.8, 4),
        rect(10.6, TOP + 6.5, 0.8, 4),
      ]),
    ),
    layer('#c8b1ad', area(circle(8, TOP + 5.7, 0.8))),
  ],
  SwitzerlandM24px: [whole('#da291c'), layer(white, area([rect(10.5, TOP + 3, 3, 10), rect(7, TOP + 6.5, 10, 3)]))],
  UkM24px: unionJack(WIDTH, HEIGHT),
  UsaM24px: [
    whole('#b31942'),
    layer(white, area([1, 3, 5, 7, 9, 11].map((stripe) => rect(0, TOP + (stripe * HEIGHT) / 13, WIDTH, HEIGHT / 13)))),
    box('#0a3161', 0, 0, 10.4, (HEIGHT * 7) / 13),
    // Fifty stars would run into a grey blur at this size.
    layer(
      white,
      area(
        [0, 1, 2, 3, 4].flatMap((row) =>
          Array.from({ length: 5 - (row % 2) }, (_, i) => {
            // Odd rows hold four stars instead of five and start 0.95 further right, half a step
            // of 1.9, so they sit between the stars of the rows around them.
            const [x, y] = [1.4 + i * 1.9 + (row % 2) * 0.95, TOP + 1.3 + row * 1.5];
            return polygon([x, y - 0.5], [x + 0.5, y], [x, y + 0.5], [x - 0.5, y]);
          }),
        ),
      ),
    ),
  ],
};

// A thin edge keeps white stripes apart from a white page.
const edge = ['#0000001f', toText(without(frame, area(rect(0.5, TOP + 0.5, WIDTH - 1, HEIGHT - 1, 1.5))))];

/**
 * The edge comes last so that no stripe covers it.
 */
export const flagLayers = Object.fromEntries(Object.entries(flags).map(([name, layers]) => [name, [...layers, edge]]));
