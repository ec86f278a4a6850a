import { useQuery } from '@apollo/client/react';
import { GetOrderConfirmationDocument } from '@graphql';
import { useIsFocused } from '@react-navigation/native';
import { findBox, getOwner } from '@shop/selection/boxes';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useState } from 'react';
import { type ConfirmedDelivery, findConfirmedDelivery, getOrderConfirmationData } from './getOrderConfirmationData';

/**
 * Loads the saved order of a week. What has once been shown stays, whatever is loaded or saved elsewhere, until the
 * customer comes back from changing the order. An answer without a delivery counts as a failure.
 */
export const useOrderConfirmationData = (selectedWeek: string) => {
  const [confirmed, setConfirmed] = useState<ConfirmedDelivery>();
  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    if (isFocused) setConfirmed(undefined);
  }
  // A customer who comes back quickly may have a change that is still being saved.
  const isSaving = useMealSelection((state) => findBox(state, getOwner(selectedWeek)).isSaving);
  const { data, loading, refetch } = useQuery(GetOrderConfirmationDocument, {
    variables: { selectedWeek },
    fetchPolicy: 'cache-and-network',
    errorPolicy: 'ignore',
    skip: confirmed !== undefined || isSaving,
  });

  const isLoading = loading || isSaving;
  const answered = isLoading ? undefined : findConfirmedDelivery(data);
  if (!confirmed && answered) setConfirmed(answered);
  const delivery = confirmed ?? answered;

  return {
    loading: isLoading && !delivery,
    data: delivery && getOrderConfirmationData(delivery),
    retry: () => refetch().catch(() => undefined), // The query keeps its error.
  };
};
