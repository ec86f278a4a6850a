import { type ShelfName, shelves } from './articles';
import { type FilterChoice, matchesFilters } from './filters';
import type { Menu, MenuEntry } from './menu';

interface Category {
  id: string;
  name: string;
  /** Takes no filters: its products and their count are always the same. */
  isFiltersDisabled: boolean;
  subcategories: (menu: Menu) => { id: string; name: string }[];
  list: (menu: Menu) => MenuEntry[];
}

const FEATURED = new Set([
  'berry-smoothies',
  'chocolate-chip-cookie-dough',
  'garlic-bread',
  'maple-granola',
  'street-corn',
  'cheese-board',
  'tiramisu-cups',
]);

/** Those that a customer with such a benefit may choose one of. */
const FREE = new Set(['garlic-bread', 'tiramisu-cups', 'berry-smoothies', 'sea-salt-almonds']);

const lists: Record<string, Set<string> | undefined> = {
  'featured-addons': FEATURED,
  'free-addon-category': FREE,
  freecategory2: FREE,
};

const category = (id: string, name: string, list: Category['list'], extra: Partial<Category> = {}): Category => ({
  id,
  name,
  isFiltersDisabled: false,
  subcategories: () => [],
  list,
  ...extra,
});

/** In the order of the storefront's tabs. */
export const categories: Category[] = [
  category('dinners', 'Dinners', ({ meals }) => meals),
  category('quick-and-easy', 'Quick & Easy', ({ meals }) => meals.filter(({ facts }) => facts.diets.includes('quick'))),
  category('veggie', 'Veggie', ({ meals }) => meals.filter(({ facts }) => facts.diets.includes('vegetarian'))),
  category(
    'dinners-specials',
    'Premium Picks',
    ({ meals }) => meals.filter(({ meal }) => (meal.surcharge ?? 0) > 300),
    {
      isFiltersDisabled: true,
    },
  ),
  category('seasonal', 'Seasonal', () => []),
  category('market', 'Market', ({ articles }) => articles, {
    isFiltersDisabled: true,
    subcategories: ({ isReadyToEat }) => [
      ...Object.entries(shelves).map(([id, { name }]) => ({ id, name })),
      { id: isReadyToEat ? 'freecategory2' : 'free-addon-category', name: 'Free for You' },
    ],
  }),
];

/** The products of a category, a subcategory or one of the lists that only other screens ask for. */
export const listCategory = (menu: Menu, id: string, chosen: FilterChoice[] = []): MenuEntry[] => {
  const known = categories.find((entry) => entry.id === id);
  if (known) {
    const entries = known.list(menu);
    return known.isFiltersDisabled ? entries : entries.filter((entry) => matchesFilters(entry, chosen));
  }
  const list = lists[id];
  return menu.articles.filter(({ article }) => (list ? list.has(article.id) : article.shelf === (id as ShelfName)));
};

export const listAll = (menu: Menu): MenuEntry[] => [...menu.meals, ...menu.articles];
