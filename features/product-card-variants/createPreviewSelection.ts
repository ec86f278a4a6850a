import type { CartWithSelectionFragment, ShoppableProductCardFragment } from '@graphql';
import { type CardParameters, isPaired } from './cardParameters';
import { editMocks, pairingMocks } from './editMocks';

type Selection = CartWithSelectionFragment;

/** Tells the preview's box from one that a store has loaded. */
export const PREVIEW_SELECTION_ID = 'card-preview';

const HANDLE = 'US-CBT-3-2-0';
const box = { handle: HANDLE, mealsSize: 3, numberOfServings: 2, oneOffPrice: 0, unitPrice: 0, shippingPrice: 0 };

/** In cents for a serving: included in the plan, with a discount, an add-on, and a surcharge. */
const unitPrices = [
  { now: 0, before: 0 },
  { now: 255, before: 300, discount: 15 },
  { now: 799, before: 799 },
  { now: 499, before: 499 },
];

const priceOf = ({ id, isAddon }: ShoppableProductCardFragment, index: number, quantity: number) => {
  const { now, before, discount } = unitPrices[index] ?? { now: 0, before: 0 };
  const units = Math.max(quantity, 1) * (isAddon ? 1 : box.numberOfServings);
  return {
    productId: id,
    unitAmount: String(now),
    baseUnitAmount: String(before),
    totalAmount: String(now * units),
    baseTotalAmount: String(before * units),
    discountPercentage: discount ? String(discount) : null,
  };
};

/** A box in which every product of the preview is in the state that the form describes. */
export const createPreviewSelection = (parameters: CardParameters): Selection => {
  const { quantity, availability, increaseDisabledReason, decreaseDisabledReason } = parameters;
  const products = editMocks.map((item, index) => ({ ...item, price: priceOf(item, index, quantity) }));
  const line = { legacyCourseIndex: '', quantity };

  return {
    id: PREVIEW_SELECTION_ID,
    mealChoiceDone: false,
    selections: [
      ...(quantity > 0
        ? products.map(({ id, isAddon }) => ({ ...line, id, legacyProductSku: isAddon ? 'ADDON' : HANDLE }))
        : []),
      ...(isPaired(parameters.customizationAndPairing)
        ? pairingMocks.map(({ product: { id } }) => ({
            ...line,
            id,
            pairedWith: products.map((product) => product.id),
          }))
        : []),
    ],
    actionOverrides: {
      disableAllActions: false,
      productOverrides: products.map(({ id: productId }) => ({
        productId,
        actionsOverrides: [
          { type: 'IncreaseQuantity', allowed: !increaseDisabledReason, reason: increaseDisabledReason || null },
          { type: 'DecreaseQuantity', allowed: !decreaseDisabledReason, reason: decreaseDisabledReason || null },
        ],
      })),
    },
    prices: products.map(({ price }) => price),
    productAvailability: products.map(({ id }) => ({ id, state: availability })),
    config: { ...box, variations: { minMealsSize: 2, maxMealsSize: 6, variations: [box] } },
  };
};
