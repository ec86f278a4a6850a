/*
 * Builds the root value for one operation: reading the customer's plans and products, and changing
 * the cart or the favourites. Queries go from customer to plans to deliveries, where the viewer is
 * switched to the plan's owner. The two mutations look up what they refer to before they change
 * anything, and throw a GraphQLError if it is not found. Such an error ends up in the result's
 * errors, beside whatever data could be given.
 */
import { GraphQLError } from 'graphql';
import { updateCart } from '../cart/updateCart';
import { type DeliveryState, findDelivery, listDeliveries } from '../deliveries';
import { getMarket } from '../market';
import { findProduct } from '../menu/catalogue';
import { getMenu } from '../menu/menu';
import { findPlanOwner, listPlans, type Plan, type PlanType } from '../plans';
import { describeContext, describeDelivery } from './delivery';
import { describeProduct, getFavourites } from './product';
import type { Viewer } from './viewer';

interface DeliveriesArguments {
  first?: number | null;
  /**
   * The filter may be left out by type, but listPlanDeliveries refuses to answer without it.
   */
  filter?: { range: { start: string; size: number }; states?: DeliveryState[] | null } | null;
}

interface UpdateCartArguments {
  planId: string;
  deliveryId: string;
  selection: {
    productId: string;
    quantity: number;
    pairedWith?: string[] | null;
    subscribedQuantity?: number | null;
  }[];
  isSeamlessDowngradeEnabled: boolean;
}

/**
 * The largest range of weeks one query may ask for; 52 itself is allowed.
 */
const MOST_WEEKS = 52;

/** The storefront asks for ready-to-eat plans and the cart for meal kits, whatever the brand: both mean the plans with boxes. */
const isAskedFor = (plan: Plan, hasBoxes: boolean, type: PlanType) =>
  plan.type === type || (hasBoxes && (type === 'RTE' || type === 'MEALKIT'));

const listPlanDeliveries = ({ first, filter }: DeliveriesArguments, viewer: Viewer) => {
  const { customer } = viewer;
  if (!filter) throw new GraphQLError('The deliveries of a plan are asked for by range');
  const { range, states } = filter;
  if (range.size < 1 || range.size > MOST_WEEKS) throw new GraphQLError(`No range of ${range.size} weeks`);
  // The states narrow the range first and "first" cuts what is left: a range of 10 weeks with 4
  // upcoming ones and a "first" of 3 gives 3 upcoming deliveries. No states, or null, means no
  // narrowing, but an empty list matches nothing.
  return listDeliveries(customer, range.start, range.size)
    .filter(({ state }) => !states || states.includes(state))
    .slice(0, first ?? undefined)
    .map((delivery) => ({ node: describeDelivery(delivery, viewer) }));
};

const describePlan = (plan: Plan, viewer: Viewer) => {
  // The customer record that stands behind this plan, which may differ from the viewer's. Without
  // one the plan is still described, but its deliveries are an empty list.
  const owner = findPlanOwner(viewer.customer, plan.id);
  const { street, postcode } = getMarket(viewer.customer.country);
  const context = describeContext(plan);
  return {
    id: plan.id,
    type: plan.type,
    legacyProductHandle: plan.sku,
    profile: { id: `profile-${plan.id}`, planPreference: 'quickandeasy' },
    address: { id: `address-${plan.id}`, address: `12 ${street}`, postcode },
    context,
    items: [
      {
        planId: plan.id,
        context,
        // The owner replaces the customer in a copy of the viewer, so the carts, menus and flags
        // below are the owner's, while the origin for pictures stays.
        deliveries: (args: DeliveriesArguments) => ({
          edges: owner ? listPlanDeliveries(args, { ...viewer, customer: owner }) : [],
        }),
      },
    ],
  };
};

/** Fields with arguments are functions; graphql-js calls them as it calls resolvers. */
export const createRoot = (viewer: Viewer) => {
  const { customer } = viewer;
  // Listed once per root value; the plans field below only filters this list.
  const plans = listPlans(customer);
  return {
    customer: {
      id: customer.id,
      legacyCustomerId: String(customer.number),
      // A plan counts as having boxes when an owner is found for it. Such a plan answers to RTE
      // and MEALKIT alike, and any plan answers to its own type.
      plans: ({ type }: { type: PlanType }) =>
        plans
          .filter((plan) => isAskedFor(plan, Boolean(findPlanOwner(customer, plan.id)), type))
          .map((plan) => describePlan(plan, viewer)),
    },

    product: ({ productId }: { productId: string }) => {
      const product = findProduct(productId);
      return product ? describeProduct(product, viewer) : null;
    },

    updateCart: ({ planId, deliveryId, selection, isSeamlessDowngradeEnabled }: UpdateCartArguments) => {
      // The order matters: the delivery is looked up among those of the plan's owner, so the owner
      // has to be known first.
      const owner = findPlanOwner(customer, planId);
      if (!owner) throw new GraphQLError(`The customer has no plan ${planId}`);
      const delivery = findDelivery(owner, deliveryId);
      if (!delivery) throw new GraphQLError(`The plan has no delivery in ${deliveryId}`);
      // The mutation names its fields differently from the cart: productId becomes id, and null
      // pairings or subscribed quantities become an empty list and 0.
      const lines = selection.map(({ productId, quantity, pairedWith, subscribedQuantity }) => ({
        id: productId,
        quantity,
        pairedWith: pairedWith ?? [],
        subscribedQuantity: subscribedQuantity ?? 0,
      }));
      // The delivery id is also the week, which is why it can select the menu.
      return updateCart(owner, delivery, getMenu(owner, deliveryId), lines, isSeamlessDowngradeEnabled);
    },

    favoriteProduct: ({ favorite }: { favorite: { productId: string; isFavorite: boolean } }) => {
      // Checked before the set is touched, so only ids of known products are ever added through
      // this mutation.
      if (!findProduct(favorite.productId)) throw new GraphQLError(`There is no product ${favorite.productId}`);
      // The set makes repeats harmless: marking twice keeps one id, and unmarking a product that
      // was not marked does nothing.
      if (favorite.isFavorite) getFavourites(customer).add(favorite.productId);
      else getFavourites(customer).delete(favorite.productId);
      return favorite;
    },
  };
};
