import { PlanDataAccess } from '@bridge/repositories/plan';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { AnalyticsProvider } from '@libs/observability/analytics/AnalyticsProvider';
import type { ComponentProps } from 'react';
import { useStorefrontStore } from '../storefront/useStorefrontStore';

interface Props extends ComponentProps<typeof AnalyticsProvider> {
  /** The week of the screen, where that need not be the store's: a host opens carts, and the home promotions. */
  week?: string;
}

/**
 * The analytics scope of a shopping screen: every event below it tells the customer, the plan and the week. Inside one,
 * a plain `AnalyticsProvider` is enough for what differs.
 */
export const AnalyticsWrapper = ({ week: ownWeek, defaultParams, parameters, children }: Props) => {
  const { data: subscriptionId } = PlanDataAccess.queries.useSubscriptionId();
  const { data: planId } = PlanDataAccess.queries.usePlanId();
  const { data: loyalty = 0 } = useCustomerInfo({}, { select: ({ boxesReceived }) => boxesReceived });
  const { data: customerId = 'unknown' } = useCustomerInfo({}, { select: ({ uuid }) => uuid });
  const week = useStorefrontStore(({ selectedWeekId }) => ownWeek ?? selectedWeekId);
  const scope = { subscriptionId, qvWeek: week, qv_week: week, loyalty, customer_id: customerId, plan_id: planId };

  return (
    <AnalyticsProvider defaultParams={defaultParams} parameters={{ ...scope, ...parameters }}>
      {children}
    </AnalyticsProvider>
  );
};
