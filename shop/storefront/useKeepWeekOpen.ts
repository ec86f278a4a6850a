import { useIsActing } from '@app/acting-instance/useIsActing';
import { useEffect } from 'react';
import { openWeek } from './openWeek';
import { useStorefrontStore } from './useStorefrontStore';

/**
 * Opens the week that a screen is about, as there is one box for all mounted roots: also when the customer returns to
 * the screen from a root that went on to another week. The storefront takes part without a week of its own. Tells whether
 * the store lists the week, without which it can't be opened.
 */
export const useKeepWeekOpen = (weekId?: string): boolean => {
  const isActing = useIsActing('open-week');
  const isListed = useStorefrontStore(({ availableWeeks }) => availableWeeks.some(({ id }) => id === weekId));

  useEffect(() => {
    if (isActing && isListed && weekId) openWeek(weekId);
  }, [isActing, isListed, weekId]);
  return isListed;
};
