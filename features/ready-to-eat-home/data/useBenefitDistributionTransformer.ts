import type { BenefitDistribution } from '@libs/network/data/wallet/types';
import { useBenefitDistribution } from '@libs/network/data/wallet/wallet';
import { keepPreviousData } from '@tanstack/react-query';
import type { DeliveryNode, DeliveryState } from './EnrichedDelivery';

const restStates: Record<DeliveryState['type'], string> = {
  DeliveryStateUpcoming: 'deliverable',
  DeliveryStatePacking: 'deliverable',
  DeliveryStateOnTheWay: 'shipped',
  DeliveryStateFailed: 'shipped',
  DeliveryStateReadyToCook: 'delivered',
  DeliveryStateReadyForFeedback: 'delivered',
  DeliveryStatePaused: 'skipped',
  DeliveryStateUltimateUnpause: 'skipped',
  DeliveryStateDonated: 'donated',
  DeliveryStateBlocked: 'blocked',
  DeliveryStateUndefined: 'undefined',
};

/** REST services have their own words for a delivery's state. */
const mapDeliveryStateToRestState = (type?: DeliveryState['type']) => restStates[type ?? 'DeliveryStateUndefined'];

interface DeliveryEdge {
  node?: Pick<DeliveryNode, 'dates' | 'week' | 'state' | 'context'> | null;
}

export interface Distribution {
  benefitsByWeek: Record<string, BenefitDistribution['deliveries'][number]>;
  promises: BenefitDistribution['promises'] | null;
}

const none: Distribution = { benefitsByWeek: {}, promises: null };

const byWeek = ({ deliveries, promises }: BenefitDistribution): Distribution => ({
  benefitsByWeek: Object.fromEntries((deliveries ?? []).map((delivery) => [delivery.qvWeek, delivery])),
  promises: promises ?? null,
});

/** Which of the customer's benefits apply to which of these deliveries. */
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
      // After a skip the benefits are asked for anew. Until they are there, the cards keep showing the old ones.
      placeholderData: keepPreviousData,
    },
  );
  return { ...data, isLoading, error };
};
