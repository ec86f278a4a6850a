import type { DeliveryState } from './EnrichedDelivery';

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

/** The older services' word for a state, as it stands in the `state` of their delivery records. */
export const mapDeliveryStateToRestState = (type?: DeliveryState['type']) =>
  restStates[type ?? 'DeliveryStateUndefined'];
