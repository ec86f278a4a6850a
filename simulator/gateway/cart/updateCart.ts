/*
 * Checks a customer's selection for one week and saves it if nothing is wrong. A closed delivery
 * ends the work at once; otherwise the errors of single lines and of the totals are gathered and
 * returned together. Nothing is stored before these checks pass, so a refused selection leaves
 * cart and subscriptions unchanged.
 */
import type { Customer } from '../customers';
import type { Delivery } from '../deliveries';
import { isMeal, type Menu } from '../menu/menu';
import { MAX_ARTICLES, MAX_WINES } from './actions';
import { fitBox, getBoxLimits } from './box';
import { countArticles, countMeals, getCart, type Line, saveCart } from './savedCarts';

interface CartError {
  productId?: string;
  type: string;
}

/**
 * Paused and donated are tested first, since the last check would report them as past the cut-off.
 */
const checkDelivery = ({ state, isPostCutOff }: Delivery): CartError[] => {
  if (state === 'PAUSED') return [{ type: 'PausedDelivery' }];
  if (state === 'DONATED') return [{ type: 'DonatedDelivery' }];
  return isPostCutOff || state !== 'UPCOMING' ? [{ type: 'PostCutOff' }] : [];
};

const checkLine = (menu: Menu, line: Line, lines: Line[], before: number): CartError[] => {
  const entry = menu.byId.get(line.id);
  const refuse = (type: string): CartError[] => [{ productId: line.id, type }];
  // An add-on may be paired only with products in the same selection whose quantity is above 0.
  const isPairedWithUnchosen = line.pairedWith.some((id) => !lines.some((meal) => meal.id === id && meal.quantity > 0));
  if (!entry || line.quantity < 0 || isPairedWithUnchosen) return refuse('CartError');
  // Compares line objects, not just ids, so a line doesn't count as its own duplicate. Of two
  // lines with one id, both are refused.
  if (lines.some((other) => other !== line && other.id === line.id)) return refuse('CartError');
  // Whoever has a product that has sold out since may keep it.
  if (entry.isSoldOut && line.quantity > before) return refuse('SoldOut');
  if (isMeal(entry)) return line.subscribedQuantity > 0 ? refuse('CartError') : [];
  if (line.subscribedQuantity > 0 && !entry.article.isSubscribable) return refuse('CartError');
  const { quantities } = entry.article;
  if (line.quantity > Math.max(...quantities)) return refuse('MaxAddonQuantityReached');
  // Zero is accepted although it isn't among the offered quantities, so that a subscriber can skip
  // a week. With 1, 2 and 4 on offer, 3 is refused here and 5 already above, as too many.
  return line.quantity === 0 || quantities.includes(line.quantity) ? [] : refuse('CartError');
};

const checkTotals = (customer: Customer, menu: Menu, lines: Line[], mayShrink: boolean): CartError[] => {
  const meals = countMeals(menu, lines);
  const { smallest, biggest } = getBoxLimits(customer, mayShrink);
  const broken: [boolean, string][] = [
    [meals < smallest, 'BelowMinimum'],
    [meals > biggest, 'BoxMaxReached'],
    [countArticles(menu, lines) > MAX_ARTICLES, 'MaxAddonsQuantityReached'],
    [countArticles(menu, lines, 'wines') > MAX_WINES, 'MaxAddonTypeQuantityReached'],
  ];
  return broken.filter(([isBroken]) => isBroken).map(([, type]) => ({ type }));
};

/** Takes the whole selection of a week, or refuses it whole. */
export const updateCart = (
  customer: Customer,
  delivery: Delivery,
  menu: Menu,
  lines: Line[],
  mayShrink: boolean,
): { errors: CartError[]; seamlessDowngraded: boolean } => {
  // Has to be read before saving: the sold-out rule needs the old quantities and the downgrade
  // below the old box size.
  const current = getCart(customer, menu);
  const quantityBefore = (id: string) => current.lines.find((line) => line.id === id)?.quantity ?? 0;
  const closed = checkDelivery(delivery);
  if (closed.length > 0) return { errors: closed, seamlessDowngraded: false };
  const errors = [
    ...lines.flatMap((line) => checkLine(menu, line, lines, quantityBefore(line.id))),
    ...checkTotals(customer, menu, lines, mayShrink),
  ];
  if (errors.length > 0) return { errors, seamlessDowngraded: false };
  const mealsSize = fitBox(customer, countMeals(menu, lines), mayShrink);
  saveCart(customer, menu, { lines, mealsSize, isChosenByCustomer: true });
  // True when the box falls below both its former size and the plan's. With a plan of 4, going
  // from 4 to 3 counts, but going from 6 back to 4 doesn't.
  return { errors: [], seamlessDowngraded: mealsSize < Math.min(current.mealsSize, getBoxLimits(customer).smallest) };
};
