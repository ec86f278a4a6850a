import type { AppConfig } from '@bridge/repositories/appConfig';
import type { CartPriceRequest } from '@libs/network/data/cartPrice';
import type { SelectedProduct, Selection } from '@shop/selection/selectionState';
import type { EnrichedProductItem } from '../data/EnrichedProductItem';
import type { CartWeek } from '../data/findCartWeek';
import { getChargeSku } from './rows/chargeRows';

interface Order extends Partial<CartWeek> {
  market: Pick<AppConfig, 'country' | 'locale'>;
  selection?: Selection;
  items: readonly EnrichedProductItem[];
}

const toCourse = ({ legacyCourseIndex, quantity }: SelectedProduct) => ({ index: legacyCourseIndex, quantity });

/** The meals, or the add-ons, to price. One that was just added has no SKU yet: it is priced once it is saved. */
export const listPricedLines = ({ selection, items }: Pick<Order, 'selection' | 'items'>, isAddon: boolean) => {
  const ids = new Set(items.filter(({ product }) => product.isAddon === isAddon).map(({ product }) => product.id));
  return selection?.selections.filter((line) => line.quantity > 0 && line.legacyProductSku && ids.has(line.id)) ?? [];
};

const listProducts = (order: Order, qvWeek: string): CartPriceRequest['products'] => {
  const { selection, delivery, market } = order;
  const boxSku = selection?.config.handle ?? '';
  const meals = listPricedLines(order, false);
  const mealCharge = {
    boxSku,
    handle: getChargeSku(market.country),
    qvWeek,
    quantityPerCourse: meals.map(toCourse),
    recipeIndexes: meals.flatMap(({ legacyCourseIndex, quantity }) =>
      Array<string>(quantity).fill(String(legacyCourseIndex)),
    ),
  };
  const addOns = listPricedLines(order, true).map((line) => ({
    boxSku: line.legacyProductSku ?? '',
    handle: line.legacyProductSku ?? '',
    qvWeek,
    quantityPerCourse: [toCourse(line)],
    recipeIndexes: [String(line.legacyCourseIndex)],
  }));
  return [
    { handle: boxSku, deliveryOption: delivery?.deliveryOption?.handle, qvWeek },
    ...(meals.length > 0 ? [mealCharge] : []),
    ...addOns,
  ];
};

/** Describes the week's order to the price service. */
export const createPriceRequest = (order: Order): CartPriceRequest => {
  const { market, selection, delivery, plan, customerId, subscriptionId = '' } = order;
  const week = delivery?.week ?? '';
  const isFirstOrder = delivery?.flags.isFirstDelivery ?? false;
  return {
    week,
    weekId: week,
    locale: market.locale,
    country: market.country,
    boxSize: selection?.config.mealsSize ?? 0,
    isFirstOrder,
    isRecurring: !isFirstOrder,
    isFutureWeek: !delivery?.flags.isNextEditableDelivery,
    customerID: Number(customerId),
    subscriptionID: Number.parseInt(subscriptionId, 10),
    planID: plan?.id ?? '',
    products: listProducts(order, week),
    shippingAddress: { postcode: plan?.address?.postcode ?? '' },
  };
};
