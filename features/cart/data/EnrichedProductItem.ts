import type { CartProductFragment } from '@graphql';
import type {
  actionOverridesMapSelector,
  pricesMapSelector,
  productAvailabilityMapSelector,
  selectionsMapSelector,
} from '@shop/selection/selectors';

type Entry<Selector extends (...args: never[]) => Record<string, unknown>> = ReturnType<Selector>[string];

/** A product of the week with what the box holds of it: one row of the cart. */
export interface EnrichedProductItem {
  /** The menu's product that leads to this one: a meal's own id while a variation of it is chosen. */
  mainItemId: string;
  product: Pick<CartProductFragment, 'id' | 'isAddon' | 'product'> & Partial<CartProductFragment>;
  selection: Entry<typeof selectionsMapSelector>;
  price: Entry<typeof pricesMapSelector>;
  actionOverride: Entry<typeof actionOverridesMapSelector>;
  productAvailability: Entry<typeof productAvailabilityMapSelector>;
  /** The meals in the cart that it comes along with, by name. */
  pairedNames: string[];
}
