import type { BenefitDistribution } from '@libs/network/data/wallet/types';
import { useBenefitDistribution } from '@libs/network/data/wallet/wallet';
import { keepPreviousData } from '@tanstack/react-query';
import type { DeliveryNode } from './EnrichedDelivery';
import { mapDeliveryStateToRestState } from './mapDeliveryStateToRestState';

type DeliveryEdge = { node?: Pick<DeliveryNode, 'dates' | 'week' | 'state' | 'context'> | null };

export interface Distribution {
  benefitsByWeek: Record<string, BenefitDistribution['deliveries'][number]>;
  promises: BenefitDistribution['promises'] | null;
}

const none: Distribution = { benefitsByWeek: {}, promises: null };

const byWeek = ({ deliveries, promises }: BenefitDistribution): Distribution => ({
  benefitsByWeek: Object.fromEntries((deliveries ?? []).map((delivery) => [delivery.qvWeek, delivery])),
  promises: promises ?? null,
});

/** How the wallet spreads the customer's benefits over these deliveries. */
export const useBenefitDistributionTransformer = (
  deliveryEdges: readonly DeliveryEdge[],
  planId = '',
  subscriptionId = '',
) => {
  const deliveries = deliveryEdges.flatMap(({ node }) =>
    node
      ? {
          delivery: {
            cutoffDateTime: node.dates.cutOffDate,
            qvWeek: node.week,
            state: mapDeliveryStateToRestState(node.state.type),
          },
          selections: { mealboxHandle: node.context.productHandle },
        }
      : [],
  );
  const {
    data = none,
    isLoading,
    error,
  } = useBenefitDistribution(
    { deliveries, planId, subscriptionId },
    {
      enabled: Boolean(planId && subscriptionId),
      select: byWeek,
      // A skipped week makes for another distribution: until it is there, the last one stays.
      placeholderData: keepPreviousData,
    },
  );
  return { ...data, isLoading, error };
};
