import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import type { WeekItem } from '@shop/storefront/WeekItem';

/** The event's label ends with these words: analytics expects them in place of values that are not sent. */
const PLACEHOLDERS = ['[personal_cutoff_date]', '[ultimate_cutoff_date]', '[meal_choice]', '[entry_point]'];

export const useWeekSelectorAnalytics = () => {
  const trackEvent = useTrackEvent();

  const trackWeekPress = ({ deliveryState, isEditable, id, cutOffDate }: WeekItem) =>
    trackEvent(
      {
        eventName: 'Navigation_WeekChoiceClick',
        eventCategory: 'weekChoice',
        eventAction: 'selectWeek|click',
        eventLabel: [deliveryState, isEditable, id, cutOffDate, ...PLACEHOLDERS].join('|'),
      },
      { personal_cutoff_date: cutOffDate },
    );
  return { trackWeekPress };
};
