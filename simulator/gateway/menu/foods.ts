/**
 * Holds the ingredient table from which meals get their nutrition, allergens and main protein.
 * Meals refer to foods by key: getMealFacts looks the keys up and adds the pantry on top,
 * listVariations puts one key in place of another, and the pictures choose colours by key. The
 * entries are built once, when the module loads, and shared by all readers, so they must not be
 * changed in place. Allergen names have to match the values of allergenKeys in the filters, since
 * both sides are compared as plain strings.
 */
export type Allergen = 'Eggs' | 'Fish' | 'Milk' | 'Peanuts' | 'Sesame' | 'Shellfish' | 'Soy' | 'Tree Nuts' | 'Wheat';

/**
 * The main-protein filter compares its option keys with these strings directly. Its labels are a
 * record over this type, so a group added here does not compile there until it has a label.
 */
export type ProteinGroup = 'beef' | 'pork' | 'poultry' | 'seafood' | 'plant-based';

/**
 * The nutrition belongs to the whole amount, not to one unit: tortillas have 280 calories for all
 * three. Whoever changes an amount must scale the four numbers with it.
 */
export interface Food {
  name: string;
  /** What one serving of a meal holds. */
  amount: number;
  /**
   * Singular even for larger amounts, as in 3 "unit" of tortillas, and empty for the pantry's salt
   * and pepper, whose amount is 0.
   */
  unit: string;
  /** For that amount. */
  calories: number;
  protein: number;
  carbohydrates: number;
  fat: number;
  /**
   * An empty list, never undefined, for a food without allergens, so that readers can go through
   * it without a check.
   */
  allergens: Allergen[];
  /** Only what makes a meal a beef, pork or fish dish has one. */
  group?: ProteinGroup;
}

/**
 * The labels only document the order. All four are numbers, so the compiler accepts them swapped.
 * As a rough check, four calories a gram of protein or carbohydrate and nine of fat give chicken 4
 * * 35 + 9 * 4 = 176, near its 170.
 */
type Nutrition = [calories: number, protein: number, carbohydrates: number, fat: number];

/**
 * Allergens come last as a rest parameter, so most vegetables simply leave them out. The result
 * has no group, and a meal that begins with such a food matches no main protein.
 */
const food = (name: string, amount: number, unit: string, nutrition: Nutrition, ...allergens: Allergen[]): Food => {
  const [calories, protein, carbohydrates, fat] = nutrition;
  return { name, amount, unit, calories, protein, carbohydrates, fat, allergens };
};

/**
 * Takes the group first and hands everything after it to food, allergens included. Because the
 * parameters are derived from food, a change to its signature carries over to this one.
 */
const main = (group: ProteinGroup, ...facts: Parameters<typeof food>): Food => ({ ...food(...facts), group });

/**
 * The keys are what meals, swaps and colours use; the display name also matters, since its slug
 * forms the name of the ingredient's picture. With satisfies, each entry is checked as a Food
 * while the exact keys survive; a Record annotation would widen them to string. As an example,
 * chicken, rice and broccoli make 170 + 320 + 40 = 530 calories, and the pantry's 180 bring the
 * meal to 710, just too many for calorie-smart. Their protein, 35 + 6 + 3 = 44, is enough for
 * high-protein.
 */
export const foods = {
  chicken: main('poultry', 'Chicken Breasts', 5, 'ounce', [170, 35, 0, 4]),
  chickenThighs: main('poultry', 'Chicken Thighs', 5, 'ounce', [240, 27, 0, 14]),
  turkey: main('poultry', 'Ground Turkey', 5, 'ounce', [210, 27, 0, 11]),
  beef: main('beef', 'Ground Beef', 5, 'ounce', [330, 25, 0, 25]),
  steak: main('beef', 'Sirloin Steak', 5, 'ounce', [280, 33, 0, 16]),
  shortRib: main('beef', 'Braised Beef Short Rib', 5, 'ounce', [380, 28, 2, 29]),
  pork: main('pork', 'Pork Chops', 6, 'ounce', [270, 36, 0, 13]),
  groundPork: main('pork', 'Ground Pork', 5, 'ounce', [350, 23, 0, 28]),
  sausage: main('pork', 'Italian Pork Sausage', 4.5, 'ounce', [340, 20, 2, 28]),
  salmon: main('seafood', 'Salmon', 5, 'ounce', [290, 29, 0, 19], 'Fish'),
  cod: main('seafood', 'Cod', 5, 'ounce', [120, 27, 0, 1], 'Fish'),
  shrimp: main('seafood', 'Shrimp', 5, 'ounce', [120, 26, 1, 1], 'Shellfish'),
  scallops: main('seafood', 'Scallops', 4, 'ounce', [110, 20, 5, 1], 'Shellfish'),
  tofu: main('plant-based', 'Firm Tofu', 7, 'ounce', [190, 21, 5, 11], 'Soy'),
  chickpeas: main('plant-based', 'Chickpeas', 6.5, 'ounce', [240, 13, 40, 4]),
  blackBeans: main('plant-based', 'Black Beans', 6.5, 'ounce', [210, 14, 38, 1]),
  lentils: main('plant-based', 'Lentils', 3, 'ounce', [290, 21, 50, 1]),
  halloumi: main('plant-based', 'Halloumi', 4, 'ounce', [360, 24, 3, 28], 'Milk'),
  paneer: main('plant-based', 'Paneer', 4, 'ounce', [330, 21, 4, 25], 'Milk'),
  mushrooms: main('plant-based', 'Button Mushrooms', 4, 'ounce', [25, 4, 4, 0]),

  rice: food('Jasmine Rice', 0.5, 'cup', [320, 6, 71, 1]),
  potatoes: food('Yukon Gold Potatoes', 8, 'ounce', [170, 5, 39, 0]),
  sweetPotatoes: food('Sweet Potatoes', 6, 'ounce', [150, 3, 34, 0]),
  spaghetti: food('Spaghetti', 3, 'ounce', [310, 11, 64, 1], 'Wheat'),
  rigatoni: food('Rigatoni', 3, 'ounce', [310, 11, 64, 1], 'Wheat'),
  orzo: food('Orzo', 2.5, 'ounce', [260, 9, 53, 1], 'Wheat'),
  gnocchi: food('Gnocchi', 5, 'ounce', [240, 6, 52, 1], 'Wheat', 'Eggs'),
  couscous: food('Israeli Couscous', 0.5, 'cup', [270, 9, 55, 1], 'Wheat'),
  tortillas: food('Flour Tortillas', 3, 'unit', [280, 7, 46, 7], 'Wheat', 'Soy'),
  flatbreads: food('Flatbread', 1, 'unit', [310, 10, 56, 5], 'Wheat', 'Milk'),
  buns: food('Brioche Bun', 1, 'unit', [210, 7, 35, 5], 'Wheat', 'Eggs', 'Milk'),
  ramen: food('Ramen Noodles', 3, 'ounce', [300, 10, 60, 2], 'Wheat'),
  riceNoodles: food('Rice Noodles', 3, 'ounce', [300, 5, 68, 1]),
  farro: food('Farro', 2.5, 'ounce', [250, 10, 50, 2], 'Wheat'),
  polenta: food('Polenta', 0.33, 'cup', [200, 4, 43, 1]),

  asparagus: food('Asparagus', 4, 'ounce', [25, 3, 5, 0]),
  broccoli: food('Broccoli', 4, 'ounce', [40, 3, 8, 0]),
  brusselsSprouts: food('Brussels Sprouts', 4, 'ounce', [50, 4, 10, 0]),
  cabbage: food('Shredded Red Cabbage', 2, 'ounce', [18, 1, 4, 0]),
  carrots: food('Carrots', 4, 'ounce', [46, 1, 11, 0]),
  cauliflower: food('Cauliflower', 5, 'ounce', [35, 3, 7, 0]),
  corn: food('Corn', 3, 'ounce', [75, 3, 16, 1]),
  cucumber: food('Mini Cucumber', 1, 'unit', [15, 1, 3, 0]),
  eggplant: food('Eggplant', 5, 'ounce', [35, 1, 8, 0]),
  greenBeans: food('Green Beans', 4, 'ounce', [35, 2, 8, 0]),
  kale: food('Kale', 2, 'ounce', [25, 2, 5, 0]),
  onion: food('Yellow Onion', 0.5, 'unit', [22, 1, 5, 0]),
  peas: food('Peas', 2, 'ounce', [45, 3, 8, 0]),
  peppers: food('Bell Pepper', 1, 'unit', [30, 1, 7, 0]),
  redOnion: food('Red Onion', 0.5, 'unit', [22, 1, 5, 0]),
  scallions: food('Scallions', 1, 'unit', [5, 0, 1, 0]),
  spinach: food('Baby Spinach', 2.5, 'ounce', [16, 2, 3, 0]),
  tomatoes: food('Grape Tomatoes', 4, 'ounce', [20, 1, 4, 0]),
  zucchini: food('Zucchini', 1, 'unit', [33, 2, 6, 1]),

  almonds: food('Sliced Almonds', 0.5, 'ounce', [80, 3, 3, 7], 'Tree Nuts'),
  apricotJam: food('Apricot Jam', 1, 'tablespoon', [50, 0, 13, 0]),
  basilPesto: food('Basil Pesto', 1, 'ounce', [140, 2, 2, 14], 'Milk', 'Tree Nuts'),
  bbqSauce: food('BBQ Sauce', 2, 'tablespoon', [60, 0, 15, 0]),
  cheddar: food('Cheddar Cheese', 1, 'ounce', [110, 7, 1, 9], 'Milk'),
  cilantro: food('Cilantro', 0.25, 'ounce', [2, 0, 0, 0]),
  coconutMilk: food('Coconut Milk', 2.5, 'ounce', [140, 1, 2, 14], 'Tree Nuts'),
  creamCheese: food('Cream Cheese', 1, 'tablespoon', [50, 1, 1, 5], 'Milk'),
  curryPaste: food('Red Curry Paste', 1, 'tablespoon', [20, 0, 3, 1], 'Shellfish'),
  dill: food('Dill', 0.25, 'ounce', [2, 0, 0, 0]),
  feta: food('Feta Cheese', 1, 'ounce', [75, 4, 1, 6], 'Milk'),
  garlic: food('Garlic', 2, 'clove', [9, 0, 2, 0]),
  ginger: food('Ginger', 1, 'thumb', [5, 0, 1, 0]),
  gochujang: food('Gochujang Sauce', 1, 'ounce', [50, 1, 12, 0], 'Soy', 'Wheat'),
  honey: food('Honey', 2, 'teaspoon', [42, 0, 12, 0]),
  lemon: food('Lemon', 0.5, 'unit', [8, 0, 3, 0]),
  lime: food('Lime', 0.5, 'unit', [10, 0, 4, 0]),
  mayonnaise: food('Mayonnaise', 1, 'tablespoon', [90, 0, 0, 10], 'Eggs'),
  mozzarella: food('Fresh Mozzarella', 2, 'ounce', [140, 10, 1, 11], 'Milk'),
  mustard: food('Dijon Mustard', 1, 'teaspoon', [5, 0, 0, 0]),
  parmesan: food('Parmesan Cheese', 0.25, 'cup', [110, 10, 1, 7], 'Milk'),
  parsley: food('Parsley', 0.25, 'ounce', [2, 0, 0, 0]),
  peanuts: food('Peanuts', 0.5, 'ounce', [85, 4, 2, 7], 'Peanuts'),
  sesameSeeds: food('Sesame Seeds', 1, 'teaspoon', [17, 1, 1, 2], 'Sesame'),
  sourCream: food('Sour Cream', 1.5, 'tablespoon', [45, 1, 1, 4], 'Milk'),
  soySauce: food('Soy Sauce', 1, 'tablespoon', [10, 1, 1, 0], 'Soy', 'Wheat'),
  sriracha: food('Sriracha', 1, 'teaspoon', [5, 0, 1, 0]),
  stock: food('Stock Concentrate', 1, 'unit', [15, 1, 2, 0]),
  tomatoPaste: food('Tomato Paste', 1, 'tablespoon', [13, 1, 3, 0]),
  tomatoSauce: food('Crushed Tomatoes', 6.5, 'ounce', [60, 3, 12, 0]),
  yogurt: food('Greek Yogurt', 2, 'tablespoon', [30, 3, 1, 2], 'Milk'),
} satisfies Record<string, Food>;

/**
 * Follows the table by itself, so removing or renaming a food turns each typed use of its key,
 * such as in swaps or the colour groups, into a compile error.
 */
export type FoodName = keyof typeof foods;

/** What customers have in their kitchen. */
export const pantry: Food[] = [
  food('Olive Oil', 2, 'teaspoon', [80, 0, 0, 9]),
  food('Butter', 1, 'tablespoon', [100, 0, 0, 11], 'Milk'),
  { ...food('Kosher Salt', 0, '', [0, 0, 0, 0]) },
  { ...food('Black Pepper', 0, '', [0, 0, 0, 0]) },
];
