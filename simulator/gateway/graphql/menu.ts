/*
 * Describes a week's menu: its categories with counts, its filters and its products, singly or as
 * a list. Products are picked from the menu by category, filters or the cart, then each entry
 * becomes a node with price, customization and pairings. Costly or nested parts are functions, so
 * variations and pairings are followed only as deep as the query goes.
 */
import { priceEntry } from '../cart/prices';
import { getCart } from '../cart/savedCarts';
import { categories, listAll, listCategory } from '../menu/categories';
import { type FilterChoice, filterGroups, matchesFilters, sortEntries, sorting } from '../menu/filters';
import { foods } from '../menu/foods';
import { toSlug } from '../menu/meals';
import { isMeal, type MealEntry, type Menu, type MenuEntry } from '../menu/menu';
import { pictureUrl } from '../pictures/pictures';
import { describeProduct } from './product';
import type { Viewer } from './viewer';

interface ProductsArguments {
  first?: number | null;
  filter?: {
    category?: { categoryId: string } | null;
    selected?: boolean | null;
    filter?: FilterChoice[] | null;
  } | null;
  sort?: { type: string } | null;
}

interface CountArguments {
  filter?: { filter?: FilterChoice[] | null } | null;
}

/** The first of a meal's foods is the one that its variations replace. */
const describeMainIngredient = ({ meal: { foods: names } }: MealEntry, { origin }: Viewer) => {
  // A meal without foods has no first name, and the entry then shows no main ingredient.
  const food = names[0] && foods[names[0]];
  if (!food) return null;
  const { name, amount, unit } = food;
  // Foods hold amounts for one serving; the double is the amount for two.
  return { name, amount: amount * 2, unit, image: pictureUrl(origin, `ingredients/${toSlug(name)}`) };
};

const describeEntry = (menu: Menu, entry: MenuEntry, viewer: Viewer) => {
  // Variations and pairings are menu entries themselves and take the same path. Both uses sit
  // inside functions, which keeps the description from running through all linked entries at once.
  const describe = (other: MenuEntry) => describeEntry(menu, other, viewer);
  const common = {
    id: entry.id,
    isAddon: !isMeal(entry),
    price: () => priceEntry(viewer.customer, menu, entry),
  };
  // Articles leave here with null for customization and pairings; below this point the entry is
  // known to be a meal.
  if (!isMeal(entry)) {
    const product = () => describeProduct(entry.article, viewer);
    return { ...common, isSubscribable: entry.article.isSubscribable, product, customization: null, pairings: null };
  }
  // True for a meal that has variations and also for an entry that is a variation itself. The
  // latter shows its own title and is not the default.
  const isCustomizable = entry.variation !== undefined || entry.variations.length > 0;
  return {
    ...common,
    isSubscribable: false,
    product: () => describeProduct(entry.meal, viewer),
    customization: isCustomizable
      ? {
          title: entry.variation?.title ?? 'As we like it',
          isDefault: !entry.variation,
          ingredient: describeMainIngredient(entry, viewer),
          group: { headline: 'Make it yours', variations: () => entry.variations.map(describe) },
        }
      : null,
    pairings: entry.pairings.length
      ? {
          headline: 'Goes well with',
          pair: () =>
            entry.pairings.map((pairing) => ({ title: pairing.article.name, quantity: 1, product: describe(pairing) })),
        }
      : null,
  };
};

const listProducts = (menu: Menu, { first, filter, sort }: ProductsArguments, { customer }: Viewer) => {
  const chosen = filter?.filter ?? [];
  // An explicit sort wins over a sorting choice sent among the filters. With neither, the order is
  // undefined and left to sortEntries.
  const order = sort?.type ?? chosen.find(({ type }) => type === sorting.type)?.option;
  const listed = filter?.category
    ? listCategory(menu, filter.category.categoryId, chosen)
    : listAll(menu).filter((entry) => matchesFilters(entry, chosen));
  // Asking for selected products turns to the cart instead: category, filters and sorting then
  // have no effect, and the cart's order is kept. Lines whose id is not in this menu are dropped.
  // In both cases a null "first" becomes undefined, so slice returns the whole list, while 0
  // returns none.
  if (!filter?.selected) return sortEntries(listed, order).slice(0, first ?? undefined);
  // A chosen variation stands for itself, though only its meal is listed in the menu.
  return getCart(customer, menu)
    .lines.map(({ id }) => menu.byId.get(id))
    .filter((entry) => entry !== undefined)
    .slice(0, first ?? undefined);
};

export const describeMenu = (menu: Menu, viewer: Viewer) => {
  // Returns a resolver for one category, so the count follows the filters given to the itemCount
  // field and runs only when that field is asked for.
  const count = (categoryId: string) => (args: CountArguments) =>
    listCategory(menu, categoryId, args.filter?.filter ?? []).length;
  return {
    id: `menu-${menu.week}`,
    categories: categories.map(({ id, name, isFiltersDisabled, subcategories }) => ({
      id,
      name,
      imagePath: `/categories/${id}`,
      itemCount: count(id),
      isFiltersDisabled,
      subcategories: subcategories(menu).map((shelf) => ({ ...shelf, itemCount: count(shelf.id) })),
    })),
    filters: filterGroups,
    sorting: [sorting],
    // An id that this week's menu does not hold gives null, not an error.
    product: ({ id }: { id: string }) => {
      const entry = menu.byId.get(id);
      return entry ? describeEntry(menu, entry, viewer) : null;
    },
    products: (args: ProductsArguments) => ({
      edges: listProducts(menu, args, viewer).map((entry) => ({ node: describeEntry(menu, entry, viewer) })),
    }),
  };
};
