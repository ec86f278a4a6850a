/*
 * Gives each food key the colour that pictures draw it in. The groups are written by colour for
 * easy editing and turned round into a map by food; colourOf reads that map and falls back to a
 * pale beige.
 */
import type { FoodName } from '../menu/foods';

/**
 * Not every food is listed: honey, ginger and stock, for example, get the fallback. A key listed
 * twice would take the colour of the later group.
 */
const groups: [colour: string, names: FoodName[]][] = [
  ['#D9A05B', ['chicken', 'chickenThighs', 'turkey', 'pork', 'halloumi', 'apricotJam']],
  ['#7A4630', ['beef', 'steak', 'shortRib', 'groundPork', 'sausage', 'bbqSauce', 'soySauce']],
  ['#F29B76', ['salmon', 'shrimp', 'carrots', 'sweetPotatoes']],
  ['#F4E3C3', ['cod', 'scallops', 'tofu', 'paneer', 'cauliflower', 'gnocchi', 'couscous', 'farro']],
  ['#C98B4B', ['chickpeas', 'lentils', 'buns', 'flatbreads', 'tortillas', 'almonds', 'peanuts']],
  ['#3D2C2E', ['blackBeans', 'eggplant']],
  ['#A98467', ['mushrooms', 'onion']],
  ['#FBF7EC', ['rice', 'riceNoodles', 'mozzarella', 'feta', 'yogurt', 'sourCream', 'coconutMilk', 'garlic']],
  [
    '#F2CF6B',
    ['potatoes', 'spaghetti', 'rigatoni', 'orzo', 'ramen', 'polenta', 'corn', 'cheddar', 'lemon', 'parmesan'],
  ],
  ['#4F8F4A', ['asparagus', 'broccoli', 'brusselsSprouts', 'greenBeans', 'kale', 'spinach', 'peas', 'zucchini']],
  ['#7DB46C', ['cucumber', 'scallions', 'cilantro', 'parsley', 'dill', 'basilPesto', 'lime']],
  ['#D64B3A', ['tomatoes', 'peppers', 'tomatoSauce', 'tomatoPaste', 'gochujang', 'sriracha', 'curryPaste']],
  ['#8C3B6B', ['cabbage', 'redOnion']],
];

/**
 * The tuple return type is needed because a bare array would be inferred as string[], which the
 * Map constructor does not accept as an entry.
 */
const colours = new Map(groups.flatMap(([colour, names]) => names.map((name): [string, string] => [name, colour])));

export const colourOf = (name: FoodName) => colours.get(name) ?? '#EAD9B8';
