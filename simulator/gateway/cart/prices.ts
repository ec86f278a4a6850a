/*
 * Prices the products of a menu for one customer, in whole minor units sent as strings.
 * `priceMenu` looks up the quantity in the cart and `priceEntry` picks the shape of the answer:
 * meals cost just their surcharge, articles their own price less a discount for quantity.
 */
import type { Customer } from '../customers';
import { type ArticleEntry, isMeal, type MealEntry, type Menu, type MenuEntry } from '../menu/menu';
import { getMainPlan } from '../plans';
import type { Line } from './savedCarts';

const MANY = 4;
const DISCOUNT = 10;

const priceArticle = ({ id, article }: ArticleEntry, quantity: number) => {
  // The discount is rounded per unit, before multiplying, so the total is exactly the unit price
  // times the quantity. Four at 599 cost 539 each and 2156 together, against a base of 2396.
  const discount = quantity >= MANY ? DISCOUNT : 0;
  const unitAmount = Math.round((article.price * (100 - discount)) / 100);
  return {
    productId: id,
    quantity,
    unitAmount: String(unitAmount),
    unit: 'unit',
    baseUnitAmount: String(article.price),
    discountPercentage: discount ? String(discount) : null,
    totalAmount: String(unitAmount * quantity),
    baseTotalAmount: String(article.price * quantity),
  };
};

const priceMeal = (entry: MealEntry, quantity: number, servings: number) => {
  const surcharge = entry.meal.surcharge ?? 0;
  // The surcharge counts per serving: 299 for 2 servings and 3 portions of the meal makes 1794,
  // while the unit amount stays 299.
  const total = String(surcharge * servings * quantity);
  return {
    productId: entry.id,
    unitAmount: String(surcharge),
    unit: null,
    baseUnitAmount: String(surcharge),
    discountPercentage: null,
    totalAmount: total,
    baseTotalAmount: total,
  };
};

/** A product that is not chosen costs what adding it would. */
export const priceEntry = (customer: Customer, menu: Menu, entry: MenuEntry, quantity = 0) => {
  if (isMeal(entry)) {
    const price = priceMeal(entry, quantity || 1, getMainPlan(customer).servings);
    // Ready meals also tell their price by weight.
    return menu.isReadyToEat
      ? {
          __typename: 'ProductPrice',
          ...price,
          pricePerQuantity: null,
          pricePerVolume: { unit: '100 g', unitAmount: '375' },
        }
      : { __typename: 'ProductSurcharge', ...price };
  }
  const { quantities } = entry.article;
  // An unchosen article is priced at its smallest offered quantity, and the list beside it prices
  // each offered quantity, with the discount where it applies.
  return {
    __typename: 'ProductPrice',
    ...priceArticle(entry, quantity || (quantities[0] ?? 1)),
    pricePerQuantity: quantities.map((amount) => priceArticle(entry, amount)),
    pricePerVolume: null,
  };
};

export const priceMenu = (customer: Customer, menu: Menu, lines: Line[]) => {
  const quantities = new Map(lines.map(({ id, quantity }) => [id, quantity]));
  return [...menu.byId.values()].map((entry) => priceEntry(customer, menu, entry, quantities.get(entry.id)));
};
