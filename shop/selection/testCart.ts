import type { ActionOverrides, SelectedProduct, Selection } from './selectionState';

const BOX = 'US-CBT-3-2-0';

type Line = Partial<SelectedProduct> & { id: string };
type Steps = Record<string, number>;

const stepsOf = (steps: Steps): NonNullable<ActionOverrides>['productOverrides'] =>
  Object.entries(steps).map(([productId, step]) => ({
    productId,
    actionsOverrides: (['IncreaseQuantity', 'DecreaseQuantity'] as const).map((type) => ({
      type,
      allowed: true,
      step,
    })),
  }));

/** A week's cart for tests. Lines whose id begins with "meal" are meals, all others add-ons. */
export const createCart = (
  lines: Line[],
  { steps = {}, ...rest }: Partial<Selection> & { steps?: Steps } = {},
): Selection => ({
  id: 'cart',
  mealChoiceDone: true,
  selections: lines.map((line) => ({
    legacyCourseIndex: line.id,
    legacyProductSku: line.id.startsWith('meal') ? BOX : `ADDON-${line.id}`,
    quantity: 1,
    ...line,
  })),
  actionOverrides: { disableAllActions: false, productOverrides: stepsOf(steps) },
  prices: [],
  productAvailability: [],
  config: {
    handle: BOX,
    mealsSize: 3,
    numberOfServings: 2,
    oneOffPrice: 0,
    unitPrice: 0,
    shippingPrice: 0,
    variations: { minMealsSize: 2, maxMealsSize: 5, variations: [] },
  },
  ...rest,
});
