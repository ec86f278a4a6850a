import type { StorefrontStore } from './useStorefrontStore';

/** For `useStorefrontStore`: a skipped week can be looked at, and unskipped. */
export const isSelectedWeekSkipped = ({ availableWeeks, selectedWeekId }: StorefrontStore): boolean =>
  availableWeeks.find(({ id }) => id === selectedWeekId)?.isSkipped ?? false;
