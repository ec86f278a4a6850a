import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { AuthDataAccess } from '@bridge/repositories/auth';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { getCachedSubscriberPreferencesId } from '../subscriberPreferences';

/** The id under which the CRM vendor knows the customer; empty where it wasn't known yet when the screen opened. */
export const useUserId = (): string => {
  const { data: isSignedIn = false } = AuthDataAccess.queries.useIsSignedInState();
  const { data: customerId } = useCustomerInfo({}, { enabled: isSignedIn, select: ({ id }) => id });
  const { data: market } = AppConfigDataAccess.queries.useCurrentCountryState();
  if (!isSignedIn || !customerId || !market?.country) return '';
  return getCachedSubscriberPreferencesId(customerId, market.country) ?? '';
};
