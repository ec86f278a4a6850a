import { Button } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useDeliveryCardAddonsAnalytics } from '../analytics/useDeliveryCardAddonsAnalytics';
import type { DeliveryState } from '../data/EnrichedDelivery';
import { useHomeUpsell } from './useHomeUpsell';

interface Props {
  deliveryState: Pick<DeliveryState, 'type'>;
  /** The customer has chosen some. */
  isAddonsAvailable: boolean;
  week: string;
}

/** The way from a delivery to the add-ons of its week. */
export const DeliveryCardAddonsButtons = ({ deliveryState, isAddonsAvailable, week }: Props) => {
  const { translateRaw } = useT9n('home-page-meals');
  const { trackAddonsCTAClick } = useDeliveryCardAddonsAnalytics();
  const { navigateToUpsell } = useHomeUpsell();
  const isSkipped = deliveryState.type === 'DeliveryStatePaused';
  if (!isSkipped && deliveryState.type !== 'DeliveryStateUpcoming') return null;

  const openAddons = () => {
    trackAddonsCTAClick();
    navigateToUpsell({ weekId: week });
  };
  const getLabel = () => {
    if (isSkipped) return translateRaw('homepage.addons.cta_see_more');
    return isAddonsAvailable
      ? translateRaw('homepage.addons.cta_modify_selection')
      : translateRaw('homepage.addons.cta_select');
  };
  return (
    <Button variant="secondary" onPress={openAddons} testID={isSkipped ? 'skipped-addons-button' : 'addons-button'}>
      {getLabel()}
    </Button>
  );
};
