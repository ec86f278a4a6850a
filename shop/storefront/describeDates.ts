import type { DatesFragment } from '@graphql';
import { DATE_FORMATS, formatDate } from '@libs/i18n/useFormatDate';
import type { WeekItem } from './WeekItem';

type DateTexts = Pick<WeekItem, 'deliveryDay' | 'deliveryDate' | 'cutOffDay' | 'cutOffDate' | 'dates'>;

/** When a week's box comes, and until when it can change. */
export const describeDates = (
  dates: DatesFragment,
  locale: string,
  format: typeof DATE_FORMATS.DATE | typeof DATE_FORMATS.DATE_PADDED,
): DateTexts => ({
  deliveryDay: formatDate(dates.deliveryDate, DATE_FORMATS.DAY, locale),
  deliveryDate: formatDate(dates.deliveryDate, format, locale),
  cutOffDay: formatDate(dates.cutOffDate, DATE_FORMATS.DAY, locale),
  cutOffDate: formatDate(dates.cutOffDate, format, locale),
  dates,
});
