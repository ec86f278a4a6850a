import type { Translations } from '@libs/i18n/translations';
import type { FeedbackBarModel } from './useFeedbackbarStore';

const testID = 'edit-delivery-feedback-bar';

export const createEditDeliveryFeedbackBar = (
  kind: 'success' | 'error',
  translateRaw: Translations['translateRaw'],
): FeedbackBarModel =>
  kind === 'success'
    ? {
        testID,
        variant: 'positive',
        message: translateRaw('cart.delivery.changed', undefined, 'Your delivery has been successfully changed'),
        icon: 'TruckMovingOutline24',
      }
    : {
        testID,
        variant: 'negative',
        message: translateRaw('cart.delivery.not-changed', undefined, 'Your delivery date has not been changed!'),
        icon: 'CircleExclamationMarkOutline24',
      };
