/*
 * Tells for each product of a menu which cart actions are allowed, by how much they change the
 * quantity, and why one is refused. `listActions` totals the cart once into `Chosen`, then hands
 * those totals to the meal or the article rules. The limits on articles and wines are exported
 * because `updateCart` enforces the same numbers when a cart is saved.
 */
import type { Customer } from '../customers';
import { type ArticleEntry, isMeal, type MealEntry, type Menu } from '../menu/menu';
import { getBoxLimits } from './box';
import { countArticles, countMeals, type Line } from './savedCarts';

export const MAX_ARTICLES = 20;
export const MAX_WINES = 6;

const SUBSCRIPTION_LIMIT = 4;

interface Chosen {
  meals: number;
  articles: number;
  wines: number;
  biggestBox: number;
}

/**
 * A missing reason means allowed, so the flag and the reason can't contradict each other.
 */
const action = (__typename: string, reason: string | undefined, extra: object = {}) => ({
  __typename,
  allowed: reason === undefined,
  reason: reason ?? null,
  ...extra,
});

const listMealActions = ({ isSoldOut }: MealEntry, { meals, biggestBox }: Chosen) => {
  const full = meals >= biggestBox ? 'ITEM_MEALKIT_MAX_LIMIT_REACHED' : undefined;
  return [
    action('IncreaseQuantity', isSoldOut ? 'ITEM_SOLD_OUT' : full, { step: 1 }),
    action('DecreaseQuantity', undefined, { step: 1 }),
  ];
};

/**
 * Tests the cart as it would be after the step: with 19 articles, a step of 2 makes 21 and is
 * refused, while a step of 1 still fits.
 */
const findArticleLimit = ({ isSoldOut, article }: ArticleEntry, { articles, wines }: Chosen, step: number) => {
  if (isSoldOut) return 'ITEM_SOLD_OUT';
  if (articles + step > MAX_ARTICLES) return 'ITEM_ADDON_MAX_LIMIT_REACHED';
  if (article.isAlcoholic && wines + step > MAX_WINES) return 'ITEM_ADDON_TYPE_MAX_LIMIT_REACHED';
  return undefined;
};

const listArticleActions = (entry: ArticleEntry, chosen: Chosen, quantity: number) => {
  const { quantities, isSubscribable } = entry.article;
  // Articles are sold in fixed quantities, which must be in ascending order for both searches.
  // With 1, 2 and 4 on offer and 2 chosen, the next is 4 and the previous 1, so increasing steps
  // by 2 and decreasing by 1. Below the smallest quantity, the previous is 0, which removes the
  // article.
  const next = quantities.find((offered) => offered > quantity);
  const previous = quantities.findLast((offered) => offered < quantity) ?? 0;
  const step = next === undefined ? 1 : next - quantity;
  const noNext = next === undefined ? 'ITEM_ADDON_NO_NEXT_QUANTITY_OPTION' : undefined;
  // Takes precedence over the missing next quantity, so a sold-out article reports that first.
  const limit = findArticleLimit(entry, chosen, step);
  return [
    action('IncreaseQuantity', limit ?? noNext, { step }),
    action('DecreaseQuantity', undefined, { step: quantity > 0 ? quantity - previous : (quantities[0] ?? 1) }),
    ...(isSubscribable
      ? [
          action('Subscribe', entry.isSoldOut ? 'ITEM_SOLD_OUT' : undefined, { limit: SUBSCRIPTION_LIMIT }),
          action('Unsubscribe', undefined),
        ]
      : []),
  ];
};

/** What may be done with every product of the menu, chosen or not. */
export const listActions = (customer: Customer, menu: Menu, lines: Line[]) => {
  const quantities = new Map(lines.map(({ id, quantity }) => [id, quantity]));
  const chosen: Chosen = {
    meals: countMeals(menu, lines),
    articles: countArticles(menu, lines),
    wines: countArticles(menu, lines, 'wines'),
    biggestBox: getBoxLimits(customer).biggest,
  };
  return [...menu.byId.values()].map((entry) => ({
    productId: entry.id,
    actionsOverrides: isMeal(entry)
      ? listMealActions(entry, chosen)
      : listArticleActions(entry, chosen, quantities.get(entry.id) ?? 0),
  }));
};
