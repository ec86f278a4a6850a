import { useCustomerInfo } from '../customer/customerInfo';
import { useGetCreditConfigurationV2ExtendedResult } from './creditConfiguration';
import { useCalculateFriendDiscount } from './friendDiscount';

/** What a customer gets for inviting friends, and what these save, in major units. 0 also while it isn't known. */
export const useReferralOffer = () => {
  const { data: customerUUID = '' } = useCustomerInfo({}, { select: ({ uuid }) => uuid });
  const configuration = useGetCreditConfigurationV2ExtendedResult({ customerUUID });
  return { credit: configuration?.reward_value ?? 0, friendDiscount: useCalculateFriendDiscount(configuration) };
};
