import { findFirstPlan, findFirstPlanItem } from '@shop/deliveries/findFirstPlan';
import { useGetHomeDeliveriesQuery } from '@shop/deliveries/useGetHomeDeliveriesQuery';
import type { DeliveryNode, EnrichedDelivery } from './EnrichedDelivery';
import { getDeliveryProducts } from './getDeliveryProducts';
import { useBenefitDistributionTransformer } from './useBenefitDistributionTransformer';

const known = new WeakMap<DeliveryNode, EnrichedDelivery>();

/** Gives the same record while nothing in it has changed: only the cards of changed weeks redraw. */
const enrich = (node: DeliveryNode, extra: Pick<EnrichedDelivery, 'benefits' | 'promises'>): EnrichedDelivery => {
  const last = known.get(node);
  if (last && last.benefits === extra.benefits && last.promises === extra.promises) return last;
  const { menu, cart, isPostCutOff } = node;
  const products =
    last?.menu.products ??
    getDeliveryProducts(menu?.products?.edges, menu?.marketAddons?.edges, cart?.selections, isPostCutOff);
  const enriched = { ...node, menu: { products }, ...extra };
  known.set(node, enriched);
  return enriched;
};

const noEdges: never[] = [];

/** The coming deliveries with their products and benefits, in the server's order. */
export const useEnrichedDeliveriesData = () => {
  const { data, error } = useGetHomeDeliveriesQuery();
  const item = findFirstPlanItem(data);
  const edges = item?.deliveries?.edges ?? noEdges;
  const { benefitsByWeek, promises, ...distribution } = useBenefitDistributionTransformer(
    edges,
    findFirstPlan(data)?.id,
    item?.context?.subscriptionId,
  );

  return {
    deliveries: edges.flatMap(({ node }) =>
      node ? enrich(node, { benefits: benefitsByWeek[node.week] ?? null, promises }) : [],
    ),
    // Also before the query starts: it waits for the host's word on how many weeks to show.
    isLoadingDeliveries: (!data && !error) || distribution.isLoading,
    hasDeliveriesError: Boolean(error),
    hasBenefitsError: Boolean(distribution.error),
  };
};
