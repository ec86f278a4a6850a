import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { AuthDataAccess } from '@bridge/repositories/auth';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { useSyncExternalStore } from 'react';
import { getCachedSubscriberPreferencesId, onSubscriberKnown } from '../subscriberPreferences';

/** The id under which the CRM vendor knows the customer; empty until it is known. */
export const useUserId = (): string => {
  const { data: isSignedIn = false } = AuthDataAccess.queries.useIsSignedInState();
  const { data: customerId } = useCustomerInfo({}, { enabled: isSignedIn, select: ({ id }) => id });
  const { data: market } = AppConfigDataAccess.queries.useCurrentCountryState();
  const country = market?.country;

  return useSyncExternalStore(onSubscriberKnown, () =>
    isSignedIn && customerId && country ? (getCachedSubscriberPreferencesId(customerId, country) ?? '') : '',
  );
};
