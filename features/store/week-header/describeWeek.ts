import type { WeekItem } from '@shop/storefront/WeekItem';

/** What a screen reader says of a week. */
export const describeWeek = ({ isSkipped, deliveryDay, deliveryDate }: WeekItem, isSelected = false): string =>
  `${isSkipped ? 'Skipped week' : isSelected ? 'Selected week' : 'Week'} ${deliveryDay} ${deliveryDate}`;

export const hintAtWeek = ({ isSkipped }: WeekItem): string =>
  isSkipped ? 'This delivery is skipped' : 'Select this delivery week';
