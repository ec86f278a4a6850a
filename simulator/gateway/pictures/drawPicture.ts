/*
 * Draws products and ingredients as SVG markup, choosing the shape from what the name refers to.
 * drawPicture seeds one generator with the name and passes it down through drawSubject to the
 * heaps. Since they all share it, an added, removed or moved random call changes everything drawn
 * after it.
 */
import type { ShelfName } from '../menu/articles';
import { findProduct } from '../menu/catalogue';
import { type FoodName, foods } from '../menu/foods';
import { type Meal, toSlug } from '../menu/meals';
import { createRandom } from '../menu/random';
import { colourOf } from './colours';

type Random = () => number;
type Point = [x: number, y: number];

const tables = ['#DCE6DC', '#F3E3D3', '#D9E2EC', '#EFE0E4', '#E8E4D0', '#D5E5E3'];

const round = (value: number) => Math.round(value * 10) / 10;

/**
 * The first ellipse has no fill of its own, so it takes SVG's default black and, at low opacity,
 * becomes the shadow.
 */
const plate =
  '<ellipse cx="150" cy="110" rx="98" ry="92" opacity=".12"/><circle cx="150" cy="100" r="95" fill="#FFF"/><circle cx="150" cy="100" r="79" fill="#EFEBE1"/>';

/** Many small pieces around a point, such as rice, beans or cut vegetables. */
const drawHeap = (random: Random, colour: string, [x, y]: Point, radius: number, size: number) => {
  // Smaller pieces need more of them, up to 60: radius 38 with size 11 gives 19 + 8 = 27, while
  // radius 44 with size 7 would give 71 and is capped.
  const pieces = Array.from({ length: Math.min(60, Math.round((radius / size) ** 2 * 1.6) + 8) }, () => {
    const angle = random() * Math.PI * 2;
    // The square root spreads pieces evenly over the area; without it they would crowd the centre.
    // A draw of 0.25 lands at half the radius, which encloses a quarter of the circle.
    const distance = Math.sqrt(random()) * radius;
    const place = `${round(x + Math.cos(angle) * distance)} ${round(y + Math.sin(angle) * distance * 0.9)}`;
    return `<ellipse rx="${size}" ry="${round(size * 0.55)}" transform="translate(${place})rotate(${Math.round(random() * 180)})"/>`;
  });
  return `<g fill="${colour}" stroke="#000" stroke-opacity=".16" stroke-width=".7">${pieces.join('')}</g>`;
};

const drawFillet = (colour: string, turn: number) => `<g transform="rotate(${turn} 150 96)">
<path d="M98 104c-5-26 26-39 57-36s52 13 47 34-31 31-60 28-39-8-44-26z" fill="${colour}" stroke="#000" stroke-opacity=".2"/>
<path d="M118 88l22 34M141 78l25 42M167 76l20 34" stroke="#3A1E10" stroke-opacity=".3" stroke-width="4" stroke-linecap="round"/></g>`;

/**
 * Mains drawn as one piece; the others, such as shrimp or ground beef, become a heap.
 */
const whole = new Set<FoodName>(['chicken', 'chickenThighs', 'cod', 'pork', 'salmon', 'shortRib', 'steak']);

const drawMeal = ({ foods: names }: Meal, random: Random) => {
  const [main, side, vegetable, ...rest] = names;
  // A meal of fewer than three foods is shown as an empty plate.
  if (!main || !side || !vegetable) return plate;
  const turn = Math.round(random() * 40 - 30);
  // Later shapes cover earlier ones, so the main lies over side and vegetable, and up to two
  // further foods are sprinkled on top in tiny pieces.
  return [
    plate,
    drawHeap(random, colourOf(side), [118, 122], 44, 7),
    drawHeap(random, colourOf(vegetable), [188, 116], 36, 9),
    whole.has(main) ? drawFillet(colourOf(main), turn) : drawHeap(random, colourOf(main), [148, 84], 38, 11),
    ...rest.slice(0, 2).map((food) => drawHeap(random, colourOf(food), [150, 96], 44, 2)),
  ].join('');
};

const drawBottle = (colour: string) => `<ellipse cx="150" cy="188" rx="36" ry="6" opacity=".15"/>
<path d="M139 20h22v42c0 10 17 14 17 34v84q0 8-8 8h-40q-8 0-8-8V96c0-20 17-24 17-34z" fill="${colour}"/>
<path d="M122 112h56v42h-56z" fill="#FFF" opacity=".85"/><rect x="138" y="14" width="24" height="14" rx="3" fill="#2B2B2B"/>`;

const shelfColours: Record<ShelfName, string> = {
  'breakfast-addons': '#D99A4E',
  'desserts-snacks': '#6B3E2E',
  sides: '#E5B65C',
  proteins: '#C9705B',
  lunches: '#D4713F',
  snacks: '#A9793F',
  drinks: '#E2705F',
  wines: '#3F2A3C',
};

/**
 * Keyed by the slug of the display name, with the prefix that ingredient pictures are asked for
 * by.
 */
const foodColours = new Map(
  Object.entries(foods).map(([name, food]) => [`ingredients/${toSlug(food.name)}`, colourOf(name as FoodName)]),
);

/**
 * Products are tried first, then ingredients; any other name still gets a plate, with a green and
 * red mix.
 */
const drawSubject = (name: string, random: Random) => {
  const product = findProduct(name);
  if (!product) {
    const colour = foodColours.get(name);
    if (colour) return drawHeap(random, colour, [150, 100], 62, 22);
    return plate + drawHeap(random, '#7DB46C', [150, 100], 62, 11) + drawHeap(random, '#D64B3A', [150, 100], 50, 7);
  }
  // Only articles have a shelf, which tells them from meals here.
  if (!('shelf' in product)) return drawMeal(product, random);
  const colour = shelfColours[product.shelf];
  const isBottle = product.shelf === 'wines' || product.shelf === 'drinks';
  return isBottle ? drawBottle(colour) : plate + drawHeap(random, colour, [150, 100], 56, 16);
};

/** The inside of a drawing, 300 by 200, that is the same on every run. */
export const drawPicture = (name: string) => {
  const random = createRandom(name);
  return `<path d="M0 0h300v200H0z" fill="${tables[Math.floor(random() * tables.length)]}"/>${drawSubject(name, random)}`;
};
