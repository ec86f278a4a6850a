import type { CarouselItem } from '../courses/CarouselItem';
import type { EnrichedDelivery, MarketAddonEdge, ProductEdge } from '../data/EnrichedDelivery';

const toCarouselItem = ({ node }: ProductEdge | MarketAddonEdge): CarouselItem => ({
  id: node?.product?.id ?? '',
  name: node?.product?.name,
  image: node?.product?.image,
  shoppableProductId: node?.id ?? '',
});

const DELIVERED: readonly string[] = ['DeliveryStateReadyToCook', 'DeliveryStateReadyForFeedback'];
const CHANGEABLE: readonly string[] = ['DeliveryStateUpcoming', 'DeliveryStatePaused', 'DeliveryStateUltimateUnpause'];

type Delivery = Pick<EnrichedDelivery, 'state' | 'isPostCutOff' | 'cart' | 'menu'>;

const hasPairedAddon = ({ cart }: Delivery) =>
  cart?.selections.some(({ quantity, pairedWith }) => quantity > 0 && Boolean(pairedWith?.length)) ?? false;

/** Decides which parts a delivery's card shows, and what they contain. */
export const describeDelivery = (delivery: Delivery) => {
  const { state, isPostCutOff, cart, menu } = delivery;
  const { selectedAddons, marketAddons } = menu.products.addons;
  const meals = menu.products.meals.map(toCarouselItem);
  const addOns = (selectedAddons.length > 0 ? selectedAddons : marketAddons).map(toCarouselItem);
  const deliverySizeMeals = cart?.config.mealsSize ?? 0;
  const isBoxDelivered = DELIVERED.includes(state.type);
  const isBlocked = state.type === 'DeliveryStateBlocked';
  const showsAddons = isPostCutOff
    ? selectedAddons.length > 0 || hasPairedAddon(delivery)
    : CHANGEABLE.includes(state.type);

  return {
    isSkippedStatus: state.type === 'DeliveryStatePaused',
    isBoxDelivered,
    isBlocked,
    meals,
    deliverySizeMeals,
    shouldRenderMealsCarousel: (meals.length > 0 && !isBlocked) || (deliverySizeMeals > 0 && isBoxDelivered),
    addOns,
    hasSelectedAddons: selectedAddons.length > 0,
    shouldRenderAddonsCarousel: addOns.length > 0 && showsAddons,
  };
};
