import { useIsActing } from '@app/acting-instance/useIsActing';
import { useEffect } from 'react';
import { openWeek } from './openWeek';
import { useStorefrontStore } from './useStorefrontStore';

/**
 * Opens the week that a screen is about, as there is one box for all mounted roots: also when the customer returns to
 * the screen from a root that went on to another week. The storefront takes part without a week of its own.
 */
export const useKeepWeekOpen = (weekId?: string) => {
  const isActing = useIsActing('open-week');
  const isListed = useStorefrontStore(({ availableWeeks }) => availableWeeks.some(({ id }) => id === weekId));

  useEffect(() => {
    if (isActing && isListed && weekId) openWeek(weekId);
  }, [isActing, isListed, weekId]);

  return {
    /** Only such a week can be opened. */
    isListed,
    /** Also while the store has no week yet. */
    isOpen: useStorefrontStore(({ selectedWeekId }) => !selectedWeekId || selectedWeekId === weekId),
  };
};
