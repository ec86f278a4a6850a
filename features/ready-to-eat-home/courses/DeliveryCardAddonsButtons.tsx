import { Button } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { ANALYTICS_EVENTS, EVENT_CATEGORY, SCREEN_NAME } from '../analytics/analyticsVocabulary';
import type { DeliveryState } from '../data/EnrichedDelivery';
import { useHomeUpsell } from './AddonsCarousel';

const useDeliveryCardAddonsAnalytics = () => {
  const trackEvent = useTrackEvent();
  return {
    trackAddonsCTAClick: () =>
      trackEvent({
        eventName: ANALYTICS_EVENTS.ADDONS_CTA_CLICK,
        eventCategory: EVENT_CATEGORY.CHOOSE_ADDONS,
        eventAction: 'Click',
        eventLabel: 'AddOns',
        screenName: SCREEN_NAME.DELIVERIES,
        tribe: Tribe.Menu,
      }),
  };
};

interface Props {
  deliveryState: Pick<DeliveryState, 'type'>;
  /** Whether the customer has chosen add-ons. */
  isAddonsAvailable: boolean;
  week: string;
}

/** Leads to the add-ons of a delivery's week. */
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
