import type { Translations } from '@libs/i18n/translations';
import type { WeekItem } from '@shop/storefront/WeekItem';

type Translate = Translations['translateRaw'];

/** What a screen reader says of a week. */
export const describeWeek = (week: WeekItem, translateRaw: Translate, isSelected = false): string => {
  const date = { date: `${week.deliveryDay} ${week.deliveryDate}` };
  if (week.isSkipped) return translateRaw('store.accessibility.week.skipped', date, 'Skipped week {{date}}');
  return isSelected
    ? translateRaw('store.accessibility.week.selected', date, 'Selected week {{date}}')
    : translateRaw('store.accessibility.week', date, 'Week {{date}}');
};

export const hintAtWeek = ({ isSkipped }: WeekItem, translateRaw: Translate): string =>
  isSkipped
    ? translateRaw('store.accessibility.week.skipped.hint', undefined, 'This delivery is skipped')
    : translateRaw('store.accessibility.week.hint', undefined, 'Select this delivery week');
