/*
 * Holds the articles sold beside the meals and builds them from shelves. A shelf gives its
 * headline, allergens and base values to its articles, and an article's position on the shelf
 * varies price and calories. Exceptions, found by slug, are laid over the result last. The
 * finished list is made once, when the module loads.
 */
import type { Allergen } from './foods';
import { toSlug } from './meals';

/** An article that is sold beside the meals. */
export interface Article {
  /**
   * The slug of the name, so renaming an article changes its id and detaches it from an exception
   * under the old one.
   */
  id: string;
  name: string;
  /**
   * Taken from the shelf, so articles of one shelf share it.
   */
  headline: string;
  /** Minor units. */
  price: number;
  /**
   * The base of the shelf plus 0 to 80, depending on the position.
   */
  calories: number;
  /**
   * Also the mark by which describeProduct tells an article from a meal.
   */
  shelf: ShelfName;
  allergens: Allergen[];
  /**
   * True for the wines shelf alone; the product description then adds the promotion about
   * shipping.
   */
  isAlcoholic: boolean;
  /**
   * When false, describeLine gives a cart line of this article no subscription, whatever quantity
   * is subscribed.
   */
  isSubscribable: boolean;
  /** The quantities in which it is sold. */
  quantities: number[];
  /**
   * Without a label the product description carries null in its place.
   */
  label?: string;
}

interface Shelf {
  name: string;
  headline: string;
  /**
   * The lowest price on the shelf, in minor units; positions add up to 300 to it.
   */
  price: number;
  calories: number;
  allergens: Allergen[];
  /**
   * Names in a meaningful order: inserting one shifts the price and calories of those after it.
   * The slugs should stay distinct across shelves, because exceptions are looked up by slug alone.
   */
  articles: string[];
}

/** The subcategories of the market. */
export const shelves = {
  'breakfast-addons': {
    name: 'Breakfast',
    headline: 'Serves 2',
    price: 799,
    calories: 380,
    allergens: ['Eggs', 'Milk', 'Wheat'],
    articles: [
      'Blueberry Pancakes',
      'Maple Granola',
      'Spinach & Feta Egg Bites',
      'Cinnamon Rolls',
      'Breakfast Burritos',
      'Overnight Oats with Berries',
      'Buttermilk Waffles',
      'Everything Bagels',
      'Cheddar Scones',
      'Banana Bread',
      'Strawberry Yogurt Cups',
      'Sausage Breakfast Sandwiches',
      'Avocado Toast Kit',
      'Hash Brown Patties',
    ],
  },
  'desserts-snacks': {
    name: 'Desserts',
    headline: 'Ready to eat',
    price: 699,
    calories: 420,
    allergens: ['Eggs', 'Milk', 'Soy', 'Wheat'],
    articles: [
      'Chocolate Chip Cookie Dough',
      'Double Chocolate Brownies',
      'New York Cheesecake',
      'Key Lime Pie',
      'Molten Lava Cakes',
      'Salted Caramel Mousse',
      'Apple Crumble',
      'Tiramisu Cups',
      'Lemon Tart',
      'Raspberry Macarons',
      'Carrot Cake Slices',
      'Mango Sorbet',
      'Peanut Butter Cups',
      'Vanilla Panna Cotta',
    ],
  },
  sides: {
    name: 'Sides & Bread',
    headline: 'Serves 2 to 4',
    price: 499,
    calories: 260,
    allergens: ['Milk', 'Wheat'],
    articles: [
      'Garlic Bread',
      'Caesar Salad Kit',
      'Mac & Cheese',
      'Mashed Potatoes',
      'Parker House Rolls',
      'Street Corn',
      'Sourdough Loaf',
      'Coleslaw',
      'Roasted Beet Salad',
      'Truffle Fries',
      'Naan Bread',
      'Broccoli Gratin',
      'Caprese Salad',
      'Onion Rings',
    ],
  },
  proteins: {
    name: 'Extra Proteins',
    headline: 'Uncooked',
    price: 1099,
    calories: 250,
    allergens: [],
    articles: [
      'Chicken Breast Pack',
      'Ground Beef Pack',
      'Salmon Fillet Pack',
      'Wild Shrimp Pack',
      'Ribeye Steaks',
      'Turkey Burgers',
      'Pork Tenderloin Pack',
      'Plant-Based Burgers',
      'Smoked Bacon',
      'Breakfast Sausage Links',
      'Bratwurst',
      'Lamb Chops',
      'Tuna Steaks',
      'Marinated Tofu',
    ],
  },
  lunches: {
    name: 'Quick Lunches',
    headline: 'Heat and eat in 3 minutes',
    price: 999,
    calories: 510,
    allergens: ['Milk', 'Soy', 'Wheat'],
    articles: [
      'Chicken Noodle Soup',
      'Tomato Basil Soup',
      'Turkey Pesto Panini',
      'Burrito Bowl',
      'Thai Peanut Noodle Cup',
      'Caprese Flatbread',
      'Beef Barley Stew',
      'Falafel Wraps',
      'Lobster Bisque',
      'Chicken Caesar Wraps',
      'Vegetable Lasagna',
      'Teriyaki Rice Bowl',
      'Lentil Soup',
      'Cheese Quesadillas',
    ],
  },
  snacks: {
    name: 'Snacks',
    headline: 'For in between',
    price: 449,
    calories: 190,
    allergens: ['Tree Nuts'],
    articles: [
      'Sea Salt Almonds',
      'Hummus & Crackers',
      'Cheese Board',
      'Dark Chocolate Trail Mix',
      'Guacamole & Chips',
      'Apple Slices with Peanut Butter',
      'Beef Jerky',
      'Popcorn Trio',
      'Protein Bars',
      'Dried Mango',
      'Marinated Olives',
      'Veggie Sticks & Ranch',
      'Rice Cakes',
      'Roasted Chickpeas',
    ],
  },
  drinks: {
    name: 'Drinks',
    headline: 'Served cold',
    price: 599,
    calories: 130,
    allergens: [],
    articles: [
      'Berry Smoothies',
      'Mango Smoothies',
      'Cold Brew Coffee',
      'Ginger Lemonade',
      'Sparkling Water',
      'Orange Juice',
      'Green Juice',
      'Iced Matcha Latte',
      'Kombucha',
      'Coconut Water',
      'Hot Chocolate Kit',
      'Chai Concentrate',
      'Tomato Juice',
      'Peach Iced Tea',
    ],
  },
  wines: {
    name: 'Wines',
    headline: 'A bottle of 750 ml',
    price: 1499,
    calories: 120,
    allergens: [],
    articles: [
      'Pinot Noir',
      'Sauvignon Blanc',
      'Chardonnay',
      'Cabernet Sauvignon',
      'Rose',
      'Prosecco',
      'Malbec',
      'Riesling',
      'Merlot',
      'Pinot Grigio',
      'Tempranillo',
      'Zinfandel',
      'Syrah',
      'Sparkling Rose',
    ],
  },
} satisfies Record<string, Shelf>;

/**
 * Derived from the keys, so a new shelf extends the type by itself. This works because shelves is
 * checked with "satisfies", which keeps the exact keys; an annotation as Record<string, Shelf>
 * would widen them to string.
 */
export type ShelfName = keyof typeof shelves;

/**
 * One array shared by all articles without quantities of their own, so changing it in place would
 * change them all.
 */
const SEVERAL = [1, 2, 3, 4, 5, 6];

/** The articles that stand out from their shelf. */
const exceptions: Record<string, Partial<Article>> = {
  'chocolate-chip-cookie-dough': { isSubscribable: true, quantities: [1, 2, 4], label: 'Bestseller' },
  'berry-smoothies': { isSubscribable: true },
  'maple-granola': { isSubscribable: true },
  'sea-salt-almonds': { quantities: [2, 4, 6] },
};

/**
 * The sixth breakfast article, at index 5, costs 799 + (5 % 4) * 100 = 899 and has 380 + (5 % 5) *
 * 20 = 380 calories. Prices thus repeat after four positions and calories after five.
 */
const createArticle = (shelfName: ShelfName, name: string, index: number): Article => {
  // The annotation widens the exact type of the entry to Shelf, so the fields read alike for each
  // shelf.
  const shelf: Shelf = shelves[shelfName];
  const id = toSlug(name);
  const isAlcoholic = shelfName === 'wines';
  // Later spreads win: the defaults come first, then the label for wines, then the exception.
  // Chocolate Chip Cookie Dough thus becomes subscribable, sells in 1, 2 or 4 and is labelled
  // Bestseller. Spreading false or undefined adds nothing, so other articles keep the defaults.
  return {
    id,
    name,
    headline: shelf.headline,
    price: shelf.price + (index % 4) * 100,
    calories: shelf.calories + (index % 5) * 20,
    shelf: shelfName,
    allergens: shelf.allergens,
    isAlcoholic,
    isSubscribable: false,
    quantities: SEVERAL,
    ...(isAlcoholic && { label: 'Ships separately' }),
    ...exceptions[id],
  };
};

/**
 * Articles stand shelf by shelf, in the order written above, and the index starts again at 0 on
 * each shelf. Object.entries gives its keys as plain strings, hence the cast to ShelfName.
 */
export const articles: Article[] = Object.entries(shelves).flatMap(([shelfName, shelf]) =>
  shelf.articles.map((name, index) => createArticle(shelfName as ShelfName, name, index)),
);
