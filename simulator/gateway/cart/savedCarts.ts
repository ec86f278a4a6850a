/*
 * Keeps each customer's carts by week, and the weekly subscriptions that span them. `getCart`
 * starts from the saved or preselected cart and lays the subscriptions over it; `saveCart` splits
 * them apart again. Subscriptions are stored by article id, cart lines by the id of the menu
 * entry, so both directions go through the week's menu.
 */
import { type Customer, perCustomer } from '../customers';
import { isMeal, type Menu, type MenuEntry } from '../menu/menu';
import { getMainPlan } from '../plans';

/** One product of a week's cart. */
export interface Line {
  id: string;
  quantity: number;
  /** The meals that an add-on is paired with. */
  pairedWith: string[];
  /** What comes every week, also when this week has none. */
  subscribedQuantity: number;
}

export interface Cart {
  lines: Line[];
  /** The size of the box, in meals. */
  mealsSize: number;
  isChosenByCustomer: boolean;
}

interface Saved {
  carts: Map<string, Cart>;
  /** Weekly quantities by article. */
  subscriptions: Map<string, number>;
}

const saved = perCustomer(
  ({ kind }): Saved => ({ carts: new Map(), subscriptions: new Map(kind === 'active' ? [['maple-granola', 1]] : []) }),
);

const createLine = ({ id }: MenuEntry, quantity = 1): Line => ({ id, quantity, pairedWith: [], subscribedQuantity: 0 });

/** Until the customer chooses, the company fills the box with the first meals of the menu. */
const preselect = (customer: Customer, menu: Menu): Cart => {
  const { meals } = getMainPlan(customer);
  return {
    lines: menu.meals.slice(0, meals).map((entry) => createLine(entry)),
    mealsSize: meals,
    isChosenByCustomer: false,
  };
};

const withSubscriptions = (customer: Customer, menu: Menu, cart: Cart): Cart => {
  // Copies the lines, because the loop below writes to them and the saved cart must stay as it is.
  // The subscriptions map decides the weekly quantity, so an older value kept in a line is cleared
  // first.
  const lines = cart.lines.map((line) => ({ ...line, subscribedQuantity: 0 }));
  for (const [articleId, quantity] of saved(customer).subscriptions) {
    const entry = menu.articles.find(({ article }) => article.id === articleId);
    // An article that this week's menu lacks adds no line, but its subscription stays.
    if (!entry) continue;
    const line = lines.find(({ id }) => id === entry.id);
    // An existing line keeps its own quantity, even 0, which is how a subscriber skips one week.
    if (line) line.subscribedQuantity = quantity;
    else lines.push({ ...createLine(entry, quantity), subscribedQuantity: quantity });
  }
  return { ...cart, lines };
};

export const getCart = (customer: Customer, menu: Menu): Cart =>
  withSubscriptions(customer, menu, saved(customer).carts.get(menu.week) ?? preselect(customer, menu));

export const saveCart = (customer: Customer, menu: Menu, cart: Cart) => {
  const { carts, subscriptions } = saved(customer);
  // Leaving an article of this menu out of the lines ends its subscription. Subscriptions to
  // articles outside the menu are untouched.
  for (const { article, id } of menu.articles) {
    const quantity = cart.lines.find((line) => line.id === id)?.subscribedQuantity ?? 0;
    if (quantity > 0) subscriptions.set(article.id, quantity);
    else subscriptions.delete(article.id);
  }
  // A line of quantity 0 is kept while subscribed. Without it, the next `getCart` would add the
  // article again at its weekly quantity.
  const lines = cart.lines.filter(({ quantity, subscribedQuantity }) => quantity > 0 || subscribedQuantity > 0);
  carts.set(menu.week, { ...cart, lines });
};

export const countMeals = (menu: Menu, lines: Line[]) =>
  lines.reduce((total, { id, quantity }) => {
    const entry = menu.byId.get(id);
    return entry && isMeal(entry) ? total + quantity : total;
  }, 0);

export const countArticles = (menu: Menu, lines: Line[], shelf?: string) =>
  lines.reduce((total, { id, quantity }) => {
    const entry = menu.byId.get(id);
    return !entry || isMeal(entry) || (shelf && entry.article.shelf !== shelf) ? total : total + quantity;
  }, 0);
