import { useKorvaneWebsite } from '@app/web-view/useKorvaneWebsite';
import { isCanceled, isProgramSubscription } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { findProgramWeek, type ProgramDelivery } from './findProgramWeek';

const hasCancelledProgram = ({ items }: { items?: CustomerSubscription[] }) =>
  items?.some((subscription) => isProgramSubscription(subscription) && isCanceled(subscription)) ?? false;

/** Whether a customer who has left a weight-loss programme may miss its meal plan, and for which week. */
export const useSwitchBanner = (deliveries: readonly ProgramDelivery[]) => {
  const baseUrl = useKorvaneWebsite();
  const { data: hasLeftProgram } = useCustomerSubscriptions({}, { select: hasCancelledProgram });
  const week = hasLeftProgram ? findProgramWeek(deliveries) : undefined;
  return { showBanner: week !== undefined, week, baseUrl };
};
