import type { ProductSelectionFragment } from '@graphql';
import type { CardProducts, MarketAddonEdge, ProductEdge } from './EnrichedDelivery';

/** How many meals, and add-ons, a card shows before the cut-off. Afterwards it shows the whole order. */
const PREVIEW_SIZE = 5;

type Selection = Pick<ProductSelectionFragment, 'id' | 'quantity' | 'pairedWith'>;

/** The products that a delivery's card shows. */
export const getDeliveryProducts = (
  products: readonly ProductEdge[] = [],
  marketAddons: readonly MarketAddonEdge[] = [],
  selections: readonly Selection[] = [],
  isPostCutOff = false,
): CardProducts => {
  const size = isPostCutOff ? Number.POSITIVE_INFINITY : PREVIEW_SIZE;

  /** Before the cut-off an add-on that was chosen together with a meal isn't listed. */
  const isChosenAddon = ({ node }: ProductEdge) => {
    const selection = selections.find(({ id }) => id === node?.id);
    return Boolean(selection?.quantity) && (isPostCutOff || !selection?.pairedWith?.length);
  };
  const meals = products.filter(({ node }) => node && !node.isAddon);
  const selectedAddons = products.filter((edge) => edge.node?.isAddon && isChosenAddon(edge));

  return {
    meals: meals.slice(0, size),
    addons: {
      selectedAddons: selectedAddons.slice(0, size),
      marketAddons: selectedAddons.length > 0 ? [] : marketAddons.filter(({ node }) => node),
    },
  };
};
