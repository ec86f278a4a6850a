import type { CustomerPlan } from '@libs/network/data/customer/plans';
import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import {
  BENEFITS_SOURCE_TO_ELEMENT_TYPE,
  type BenefitsSource,
  getUiBenefitOfferType,
  getUserAction,
  type TrackedBenefit,
} from './benefitEvents';

/** Offers that were reported as shown: each once for a week and a kind of widget, however often it is drawn. */
const reported = new Set<string>();

/** Tells what customers see and press of their benefits. */
export const useBenefitsAnalytics = (source: BenefitsSource) => {
  const { defaultParams, parameters = {} } = useAnalyticsContext().data;
  const trackEvent = useTrackEvent();
  const { qvWeek: week, subscriptionId } = parameters;
  const elementType = BENEFITS_SOURCE_TO_ELEMENT_TYPE[source];
  const shared = { element_type: elementType, qv_menu_week: week, subscription_id: subscriptionId, event_action: week };

  const isContextKnown = () => {
    if (week && subscriptionId) return true;
    console.warn('Missing required analytics context values:', { week, subscriptionId });
    return false;
  };

  const describe = (benefit: TrackedBenefit, userAction: string) => {
    const offerType = getUiBenefitOfferType(benefit);
    return {
      ...shared,
      user_action: userAction,
      benefit_id: benefit.id,
      ui_benefit_offer_type: offerType,
      is_swappable: benefit.isSwappable ?? false,
      is_applied: benefit.isApplied ?? false,
      element: `${benefit.type} | ${offerType}`,
    };
  };

  return {
    trackBenefitDisplay: (benefit: TrackedBenefit) => {
      const display = [week, source, benefit.id].join('|');
      if (!isContextKnown() || reported.has(display)) return;
      reported.add(display);
      trackEvent(
        {
          eventName: 'Benefits_OfferDisplay',
          eventCategory: ['BenefitsDisplay', defaultParams?.screenName ?? 'Store', elementType].join('|'),
          eventAction: 'Display',
          eventLabel: elementType,
        },
        describe(benefit, 'display'),
      );
    },
    trackBenefitClick: (benefit: TrackedBenefit) => {
      if (!isContextKnown()) return;
      const userAction = getUserAction(benefit);
      trackEvent(
        {
          eventName: 'Benefits_OfferClick',
          eventCategory: 'wallet',
          eventAction: userAction,
          eventLabel: elementType,
        },
        describe(benefit, userAction),
      );
    },
    trackBenefitClickMore: (plan?: Pick<CustomerPlan, 'planType'>) =>
      trackEvent(
        {
          eventName: 'Benefits_ClickMore',
          eventCategory: 'wallet',
          eventAction: 'ClickMore',
          eventLabel: elementType,
        },
        { ...shared, user_action: 'click_more', plan_type: plan?.planType },
      ),
  };
};
