import type { Translations } from '@libs/i18n/translations';
import type { WeekItem } from '@shop/storefront/WeekItem';

type Translate = Translations['translateRaw'];

/** What a screen reader says of a week. */
export const describeWeek = (week: WeekItem, translateRaw: Translate, isSelected = false): string => {
  const date = { date: `${week.deliveryDay} ${week.deliveryDate}` };
  if (week.isSkipped) return translateRaw('store.accessibility.week.skipped', date);
  return isSelected
    ? translateRaw('store.accessibility.week.selected', date)
    : translateRaw('store.accessibility.week', date);
};

export const hintAtWeek = ({ isSkipped }: WeekItem, translateRaw: Translate): string =>
  isSkipped ? translateRaw('store.accessibility.week.skipped.hint') : translateRaw('store.accessibility.week.hint');
