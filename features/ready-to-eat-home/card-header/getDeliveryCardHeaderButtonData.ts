import type { DeliveryState } from '../data/EnrichedDelivery';

type ButtonData = { type: 'unskip' } | { type: 'tracking'; trackingLink: string };

/** What a customer can do about the delivery itself, if anything. */
export const getDeliveryCardHeaderButtonData = (state: DeliveryState): ButtonData | undefined => {
  switch (state.type) {
    case 'DeliveryStatePaused':
      return state.isBeforeCutOff ? { type: 'unskip' } : undefined;
    case 'DeliveryStatePacking':
    case 'DeliveryStateOnTheWay':
    case 'DeliveryStateReadyToCook':
    case 'DeliveryStateReadyForFeedback':
      return state.tracking?.link ? { type: 'tracking', trackingLink: state.tracking.link } : undefined;
    default:
      return undefined;
  }
};
