import { usePlanById } from '@libs/network/data/customer/plans';
import { useUnskipDelivery } from '../deliveries/useUnskipDelivery';
import { useStorefrontStore } from '../storefront/useStorefrontStore';

export interface BenefitWidgetProps {
  planId: string;
  subscriptionId: string;
  week: string;
}

/** What every benefit widget needs: the plan, whether the week is skipped, and what follows the host's benefits drawer. */
export const useBenefitWidget = ({ planId, week }: Pick<BenefitWidgetProps, 'planId' | 'week'>) => {
  const { data: plan } = usePlanById({ planId }, { enabled: !!planId });
  const isSkipped = useStorefrontStore(({ selectedWeekItem }) => selectedWeekItem?.isSkipped ?? false);
  const { unskipDelivery } = useUnskipDelivery();

  const drawerActions = {
    onDeliveryUnskipped: () => void unskipDelivery(week).catch(console.error),
  };
  return { plan, isSkipped, drawerActions };
};
