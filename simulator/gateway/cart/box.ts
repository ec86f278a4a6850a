import type { Customer } from '../customers';
import { boxSku, getMainPlan, isReadyToEat } from '../plans';

export interface Box {
  handle: string;
  mealsSize: number;
  numberOfServings: number;
  oneOffPrice: number;
  unitPrice: number;
  shippingPrice: number;
  isAvailableForExtraMeals: boolean;
}

const SHIPPING = 1099;

/** Minor units for a serving; the bigger the box, the cheaper. */
const servingPrices: Record<number, number> = { 2: 1249, 3: 1149, 4: 1049, 5: 999, 6: 949 };
const readyMealPrices: Record<number, number> = { 6: 1399, 8: 1349, 10: 1279, 12: 1199, 14: 1159, 18: 1099 };

const pricesFor = (customer: Customer) => (isReadyToEat(customer) ? readyMealPrices : servingPrices);

export const boxPrices = (customer: Customer, meals: number) => {
  const { servings } = getMainPlan(customer);
  const unitPrice = meals * servings * (pricesFor(customer)[meals] ?? 0);
  return { unitPrice, oneOffPrice: Math.round(unitPrice * 1.05), shippingPrice: SHIPPING };
};

/** Every size in which the customer's box is sold, smallest first. */
export const listBoxes = (customer: Customer): Box[] => {
  const { type, servings } = getMainPlan(customer);
  return Object.keys(pricesFor(customer)).map((size) => {
    const meals = Number(size);
    return {
      handle: boxSku(customer, type, meals, servings),
      mealsSize: meals,
      numberOfServings: servings,
      ...boxPrices(customer, meals),
      isAvailableForExtraMeals: true,
    };
  });
};

/** Nobody gets fewer meals than the plan has, unless they may be offered a smaller box. */
export const getBoxLimits = (customer: Customer, mayShrink = false) => {
  const sizes = listBoxes(customer).map(({ mealsSize }) => mealsSize);
  return { smallest: mayShrink ? Math.min(...sizes) : getMainPlan(customer).meals, biggest: Math.max(...sizes) };
};

/** The box follows the meals in it: whoever takes an extra meal out again pays for the plan's box. */
export const fitBox = (customer: Customer, meals: number, mayShrink: boolean) => {
  const { smallest, biggest } = getBoxLimits(customer, mayShrink);
  const needed = Math.max(meals, smallest);
  return listBoxes(customer).find(({ mealsSize }) => mealsSize >= needed)?.mealsSize ?? biggest;
};

export const getBox = (customer: Customer, mealsSize: number): Box => {
  const box = listBoxes(customer).find((candidate) => candidate.mealsSize === mealsSize);
  if (!box) throw new Error(`No box holds ${mealsSize} meals`);
  return box;
};
