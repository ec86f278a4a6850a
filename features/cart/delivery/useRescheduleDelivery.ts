import { useApolloClient } from '@apollo/client/react';
import { type DeliveryAnswer, EditDeliveryResult, NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { GetCartDocument } from '@graphql';
import { useT9n } from '@libs/i18n/useT9n';
import { useDataContext } from '../data/CartDataContext';
import { createEditDeliveryFeedbackBar } from './createEditDeliveryFeedbackBar';
import { useFeedbackbarStore } from './useFeedbackbarStore';

/** Once the host has changed the delivery, it is changed: a failed refresh only leaves the old date on the screen. */
const logFailure = (error: unknown) => console.error('[Cart] The rescheduled delivery could not be loaded:', error);

/** Lets the customer choose another day in the host's drawer, then tells how that went. */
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
    // These queries drop their errors.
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
