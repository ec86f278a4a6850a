import { useApolloClient } from '@apollo/client/react';
import { type DeliveryAnswer, EditDeliveryResult, NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { GetCartDocument } from '@graphql';
import type { Translations } from '@libs/i18n/translations';
import { useT9n } from '@libs/i18n/useT9n';
import { useDataContext } from '../data/CartDataContext';
import { type FeedbackBarModel, useFeedbackbarStore } from './useFeedbackbarStore';

const testID = 'edit-delivery-feedback-bar';

const createEditDeliveryFeedbackBar = (
  kind: 'success' | 'error',
  translateRaw: Translations['translateRaw'],
): FeedbackBarModel =>
  kind === 'success'
    ? {
        testID,
        variant: 'positive',
        message: translateRaw('cart.delivery.changed'),
        icon: 'TruckMovingOutline24',
      }
    : {
        testID,
        variant: 'negative',
        message: translateRaw('cart.delivery.not-changed'),
        icon: 'CircleExclamationMarkOutline24',
      };

/** The host has moved the delivery all the same, so the customer reads of a success. */
const logFailure = (error: unknown) => console.error('[Cart] The rescheduled delivery could not be loaded:', error);

/** Lets the customer choose another day in the host's drawer, and says in the cart's header whether that worked. */
export const useRescheduleDelivery = (updateWeeks: (answer: DeliveryAnswer) => Promise<unknown>) => {
  const client = useApolloClient();
  const { translateRaw } = useT9n('cart');
  const { delivery, subscriptionId } = useDataContext();

  const openDrawer = async () => {
    if (!delivery || !subscriptionId) return undefined;
    const answer = await NavigationDataAccess.events.openEditDeliveryDrawer({ subscriptionId, week: delivery.week });
    return answer?.result === EditDeliveryResult.DeliveryRescheduled ? answer : undefined;
  };

  const reloadCarts = async () => {
    const answers = await client.refetchQueries({ include: [GetCartDocument] });
    // These queries don't fail at an error in the answer: they come without data.
    if (!answers.every(({ data }) => data)) throw new Error('An answer came without a cart');
  };

  return async () => {
    const { show } = useFeedbackbarStore.getState();
    try {
      const answer = await openDrawer();
      if (!answer) return;
      await reloadCarts().catch(logFailure);
      updateWeeks(answer).catch(logFailure);
      show(createEditDeliveryFeedbackBar('success', translateRaw));
    } catch (error) {
      console.error('[Cart] The delivery drawer failed:', error);
      show(createEditDeliveryFeedbackBar('error', translateRaw));
    }
  };
};
