/*
 * Makes, changes and combines path data. Shapes start as text, become PathKit paths where they are
 * to be stroked, joined or cut, and go back to text at the end for the generated files. Functions
 * that take several paths accept nested lists, which are flattened on the way. PathKit is loaded
 * once with a top-level await, so modules that import this one can use everything without waiting.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
const PathKit = await require('pathkit-wasm')({
  wasmBinary: readFileSync(require.resolve('pathkit-wasm/bin/pathkit.wasm')),
});

// Everything here is path data on a grid of 24 by 24.

export const circle = (x, y, r) => `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/**
 * A radius of 0 leaves out the arcs. Otherwise it may be at most half the shorter side, or the
 * straight parts would run backwards.
 */
export const rect = (x, y, width, height, r = 0) =>
  r === 0
    ? `M${x} ${y}h${width}v${height}h${-width}z`
    : `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
      `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

export const polygon = (...points) => `M${points.map((point) => point.map(round).join(' ')).join('L')}z`;

export const star = (x, y, radius, { points = 5, inner = 0.4 } = {}) =>
  polygon(
    ...Array.from({ length: points * 2 }, (_, corner) => {
      // Corner 0 points straight up and the rest follow clockwise; five points give ten corners,
      // 36 degrees apart, alternating between the outer and the inner radius.
      const angle = (corner * Math.PI) / points;
      const distance = corner % 2 === 0 ? radius : radius * inner;
      return [x + distance * Math.sin(angle), y - distance * Math.cos(angle)];
    }),
  );

/** A star with four hollow sides, the sign for "magic" and "special". */
export const sparkle = (x, y, r) => star(x, y, r, { points: 4, inner: 0.38 });

/**
 * The space before the name keeps x from matching inside cx or rx. A missing attribute counts as
 * 0, which gives a rect without rx square corners.
 */
const number = (text, name, fallback = 0) => Number(text.match(new RegExp(` ${name}="([^"]+)"`))?.[1] ?? fallback);

/** The shapes of a Lucide icon, one path each, in the order of its file. */
export const lucide = (name) => {
  const svg = readFileSync(require.resolve(`lucide-static/icons/${name}.svg`), 'utf8');
  return [...svg.matchAll(/<(path|circle|rect|line)( [^>]*)>/g)].map(([, tag, attributes]) => {
    const of = (attribute, fallback) => number(attributes, attribute, fallback);
    if (tag === 'circle') return circle(of('cx'), of('cy'), of('r'));
    if (tag === 'rect') return rect(of('x'), of('y'), of('width'), of('height'), of('rx'));
    if (tag === 'line') return `M${of('x1')} ${of('y1')}L${of('x2')} ${of('y2')}`;
    return attributes.match(/ d="([^"]+)"/)[1];
  });
};

/** Joins paths into one. A leading "m" counts from the start of its own path, so it turns into an "M". */
export const join = (paths) =>
  [paths]
    .flat(2)
    .map((path) =>
      path.replace(
        /^m\s*(-?[\d.]+)[\s,]*(-?[\d.]+)\s*(?=([-\d.])?)/,
        (_, x, y, more) => `M${x} ${y}${more ? 'l' : ''}`,
      ),
    )
    .join('');

/**
 * A hundredth of a grid unit is too small to see and keeps the generated text short.
 */
const round = (value) => Math.round(value * 100) / 100;

const distance = (a, b) => Math.hypot(a[0] - b[0], a[1] - b[1]);

/** The path as text. Corners and circles come back as conics, which path text writes as arcs. */
export const toText = (path) => {
  // The end of the previous command. An arc needs it, since a conic does not carry its own start.
  let from;
  return path
    .toCmds()
    .map(([verb, ...numbers]) => {
      const start = from;
      // A conic ends with its weight, so its end point is the third and fourth number; in other
      // commands it is the last two.
      const to = verb === PathKit.CONIC_VERB ? numbers.slice(2, 4) : numbers.slice(-2);
      from = to;
      const write = (letter, ...values) => letter + values.map(round).join(' ');
      switch (verb) {
        case PathKit.MOVE_VERB:
          return write('M', ...to);
        case PathKit.LINE_VERB:
          return write('L', ...to);
        case PathKit.QUAD_VERB:
          return write('Q', ...numbers);
        case PathKit.CUBIC_VERB:
          return write('C', ...numbers);
        case PathKit.CONIC_VERB:
          return conic(write, start, numbers.slice(0, 2), to, numbers[4]);
        default:
          return 'Z';
      }
    })
    .join('');
};

const conic = (write, start, corner, to, weight) => {
  const [before, after] = [distance(start, corner), distance(corner, to)];
  // Equal distances to the corner mean a piece of a circle, which an arc writes exactly.
  if (Math.abs(before - after) < 0.01) {
    // The weight is the cosine of half the angle swept. For a quarter of a circle of radius 10 the
    // chord is 14.14 and the weight 0.7071, so 7.07 / 0.7071 gives 10 again.
    const radius = distance(start, to) / 2 / Math.sqrt(1 - weight ** 2);
    // The sign tells which way the curve bends at the corner. As y points down, a positive value
    // is clockwise, sweep flag 1.
    const turn = (corner[0] - start[0]) * (to[1] - corner[1]) - (corner[1] - start[1]) * (to[0] - corner[0]);
    return write('A', radius, radius, 0, 0, turn > 0 ? 1 : 0, ...to);
  }
  // Any other conic becomes a close cubic curve, whose control points lie this share of the way to
  // the corner: about 0.552 for a weight of 0.7071.
  const pull = (4 * weight) / (3 * (1 + weight));
  const towards = (point) => point.map((value, axis) => value + pull * (corner[axis] - value));
  return write('C', ...towards(start), ...towards(to), ...to);
};

export const area = (paths) => PathKit.FromSVGString(join(paths));

/**
 * Returns the outline of the stroke as a solid, which can then be joined or cut like any other
 * shape.
 */
export const stroke = (paths, width, { cap = 'ROUND', corner = 'ROUND' } = {}) =>
  area(paths).stroke({ width, cap: PathKit.StrokeCap[cap], join: PathKit.StrokeJoin[corner] });

/**
 * Starts from an empty path, so a call without paths gives an empty one.
 */
export const union = (...paths) =>
  paths.reduce((whole, path) => whole.op(path, PathKit.PathOp.UNION), PathKit.NewPath());
export const without = (path, hole) => path.op(hole, PathKit.PathOp.DIFFERENCE);
export const within = (path, frame) => path.op(frame, PathKit.PathOp.INTERSECT);

/** Turns and scales paths about the middle of the grid, then moves them. */
export const place = (paths, { turn = 0, scale = 1, x = 0, y = 0 }) => {
  const cos = Math.cos((turn * Math.PI) / 180) * scale;
  const sin = Math.sin((turn * Math.PI) / 180) * scale;
  // The third and sixth numbers keep the point 12, 12 in place whatever the turn and scale; x and
  // y are added after that, so they are not scaled.
  const moved = [cos, -sin, 12 - 12 * cos + 12 * sin + x, sin, cos, 12 - 12 * sin - 12 * cos + y, 0, 0, 1];
  // Returns a list even for a single path, one text for each path given.
  return [paths].flat(2).map((path) => toText(area(path).transform(...moved)));
};
