import { useQuery } from '@apollo/client/react';
import { GetOrderConfirmationDocument } from '@graphql';
import { useState } from 'react';
import { type ConfirmedDelivery, findConfirmedDelivery, getOrderConfirmationData } from './getOrderConfirmationData';

/**
 * What the gateway holds of a week's order. The first delivery that it gives is confirmed and stays: nothing that changes
 * behind the screen may change what was said. An answer without one is no confirmation, so the customer can ask again.
 */
export const useOrderConfirmationData = (selectedWeek: string) => {
  const [confirmed, setConfirmed] = useState<ConfirmedDelivery>();
  const { data, loading, refetch } = useQuery(GetOrderConfirmationDocument, {
    variables: { selectedWeek },
    fetchPolicy: 'cache-and-network',
    errorPolicy: 'ignore',
    skip: confirmed !== undefined,
  });

  const answered = loading ? undefined : findConfirmedDelivery(data);
  if (!confirmed && answered) setConfirmed(answered);
  const delivery = confirmed ?? answered;

  return {
    loading: loading && !delivery,
    data: delivery && getOrderConfirmationData(delivery),
    retry: () => refetch().catch(() => undefined), // The query keeps its error.
  };
};
