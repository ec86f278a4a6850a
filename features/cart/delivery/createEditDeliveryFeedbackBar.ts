import type { FeedbackBarModel } from './useFeedbackbarStore';

const looks = {
  success: {
    variant: 'positive',
    message: 'Your delivery has been successfully changed',
    icon: 'TruckMovingOutline24',
  },
  error: {
    variant: 'negative',
    message: 'Your delivery date has not been changed!',
    icon: 'CircleExclamationMarkOutline24',
  },
} as const;

export const createEditDeliveryFeedbackBar = (kind: keyof typeof looks): FeedbackBarModel => ({
  testID: 'edit-delivery-feedback-bar',
  ...looks[kind],
});
