import { useEffect, useEffectEvent, useRef } from 'react';
import { openWeek, useStorefrontStore } from './useStorefrontStore';
import type { WeekItem } from './WeekItem';

export interface WeekRequest {
  weekId: string;
  /** Another text for each request, so that the same week can be asked for again. */
  uniqueIdentifier: string;
}

interface Options {
  weeks: WeekItem[];
  preSelectedWeek: WeekRequest;
}

/** Puts the weeks into the store, and opens the requested one. It does so once for each request: then the customer chooses. */
export const useWeekInitialization = ({ weeks, preSelectedWeek: { weekId, uniqueIdentifier } }: Options) => {
  const hasWeeks = useStorefrontStore(({ availableWeeks }) => availableWeeks.length > 0);

  const fillStore = useEffectEvent(() => {
    const { availableWeeks, initializeWeeks } = useStorefrontStore.getState();
    // The weeks in the store are newer than the first answer: `updateWeeks` keeps them up to date.
    if (weeks.length > 0 && availableWeeks.length === 0) initializeWeeks(weeks, weekId);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a store that was emptied waits for new weeks.
  useEffect(() => fillStore(), [weeks]);

  const opened = useRef<string>(undefined);
  const openRequestedWeek = useEffectEvent(() => {
    // The store was emptied a moment ago: the request waits for the new weeks.
    if (useStorefrontStore.getState().availableWeeks.length === 0) return;
    // Not again after the store was emptied: the customer may have chosen another week since.
    if (opened.current !== uniqueIdentifier) openWeek(weekId);
    opened.current = uniqueIdentifier;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: every request counts, also one for the same week.
  useEffect(() => {
    if (hasWeeks) openRequestedWeek();
  }, [hasWeeks, uniqueIdentifier]);
};
