import { useApolloClient } from '@apollo/client/react';
import { Locale } from '@bridge/countries';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { GetUpdatedDeliveriesDocument } from '@graphql';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { findFirstPlanItem } from './findFirstPlan';
import { updateWeeks } from './updateWeeks';

/**
 * Asks anew for the deliveries of some weeks and brings the store's weeks up to date. Gives back the first of them, if
 * the store lists it. Several may be on their way at once.
 */
export const useUpdateWeeks = () => {
  const client = useApolloClient();

  return async (startWeek: string, size: number) => {
    const { data } = await client.query({
      query: GetUpdatedDeliveriesDocument,
      variables: { startWeek, size },
      fetchPolicy: 'network-only', // Only the network knows what has just changed.
      errorPolicy: 'all',
    });
    const { availableWeeks, updateWeekItem } = useStorefrontStore.getState();
    return updateWeeks({
      deliveryEdges: findFirstPlanItem(data)?.deliveries?.edges ?? [],
      availableWeeks,
      updateWeekItem,
      locale: AppConfigDataAccess.queries.peekAppConfig()?.locale ?? Locale.enUS,
    });
  };
};
