/*
 * Describes a customer's cart for one menu in the shape of the GraphQL schema. The saved cart is
 * the starting point; a selection sent by the device replaces its lines and refits the box size.
 * The resulting lines then feed the selections, while actions and prices are functions that may
 * take a selection of their own.
 */
import { listActions } from '../cart/actions';
import { fitBox, getBox, getBoxLimits, listBoxes } from '../cart/box';
import { priceMenu } from '../cart/prices';
import { type Cart, countMeals, getCart, type Line } from '../cart/savedCarts';
import { isMeal, type Menu } from '../menu/menu';
import { getMainPlan } from '../plans';
import type { Viewer } from './viewer';

/** A line as a device holds it. */
interface DeviceLine {
  id: string;
  quantity: number;
  pairedWith?: string[] | null;
  subscription?: { quantity: number } | null;
}

interface SelectionArguments {
  selection?: DeviceLine[] | null;
}

export interface CartArguments extends SelectionArguments {
  isSeamlessDowngradeEnabled?: boolean | null;
}

/**
 * Turns absent or null parts into an empty pairing list and a subscribed quantity of 0, so the
 * cart code needs no null checks for them.
 */
const readLine = ({ id, quantity, pairedWith, subscription }: DeviceLine): Line => ({
  id,
  quantity,
  pairedWith: pairedWith ?? [],
  subscribedQuantity: subscription?.quantity ?? 0,
});

/**
 * Two subscribed with none in this cart is SKIPPED; two subscribed with one in the cart is
 * SUBSCRIBED; none subscribed is NOT_SUBSCRIBED, whatever the quantity.
 */
const statusOf = ({ quantity, subscribedQuantity }: Line) => {
  if (subscribedQuantity === 0) return 'NOT_SUBSCRIBED';
  return quantity > 0 ? 'SUBSCRIBED' : 'SKIPPED';
};

const describeLine = (menu: Menu, line: Line, boxHandle: string) => {
  // The id may be absent from this menu. The line is then still described, with an empty course
  // index, the box handle as its SKU and no subscription.
  const entry = menu.byId.get(line.id);
  const article = entry && !isMeal(entry) ? entry.article : undefined;
  return {
    id: line.id,
    legacyCourseIndex: entry?.courseIndex ?? '',
    legacyProductSku: article ? `ADDON-${article.id}` : boxHandle,
    quantity: line.quantity,
    pairedWith: line.pairedWith.length ? line.pairedWith : null,
    subscription: article?.isSubscribable ? { quantity: line.subscribedQuantity, status: statusOf(line) } : null,
  };
};

const applySelection = (
  menu: Menu,
  cart: Cart,
  { selection, isSeamlessDowngradeEnabled }: CartArguments,
  { customer }: Viewer,
) => {
  // Only a missing or null selection keeps the saved cart. An empty list is a selection too and
  // gives a cart without lines.
  if (!selection) return cart;
  const lines = selection.map(readLine);
  const mealsSize = fitBox(customer, countMeals(menu, lines), Boolean(isSeamlessDowngradeEnabled));
  // The spread makes a new object, so trying out a selection leaves the lines and size of the cart
  // from getCart unchanged.
  return { ...cart, lines, mealsSize };
};

export const describeCart = (menu: Menu, args: CartArguments, viewer: Viewer) => {
  const { customer } = viewer;
  const cart = applySelection(menu, getCart(customer, menu), args, viewer);
  const box = getBox(customer, cart.mealsSize);
  const { smallest, biggest } = getBoxLimits(customer, Boolean(args.isSeamlessDowngradeEnabled));
  // A selection given to the field itself wins; without one, the lines settled above count,
  // including those from the cart's own arguments.
  const linesFor = ({ selection }: SelectionArguments) => selection?.map(readLine) ?? cart.lines;
  return {
    id: `cart-${menu.week}`,
    mealChoiceDone: cart.isChosenByCustomer,
    selections: cart.lines.map((line) => describeLine(menu, line, box.handle)),
    actionOverrides: (selected: SelectionArguments) => ({
      disableAllActions: false,
      productOverrides: listActions(customer, menu, linesFor(selected)),
    }),
    prices: (selected: SelectionArguments) => priceMenu(customer, menu, linesFor(selected)),
    productAvailability: [...menu.byId.values()].map(({ id, isSoldOut }) => ({
      id,
      state: isSoldOut ? 'SoldOut' : 'Available',
    })),
    config: {
      ...box,
      // A smaller box for one week doesn't make the plan smaller.
      mealsSize: Math.max(box.mealsSize, getMainPlan(customer).meals),
      variations: { minMealsSize: smallest, maxMealsSize: biggest, variations: listBoxes(customer) },
    },
  };
};
