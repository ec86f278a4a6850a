import type { DatesFragment } from '@graphql';
import { DATE_FORMATS, formatDate } from '@libs/i18n/useFormatDate';

/** One delivery week as the store shows it; the texts are in the customer's language. */
export interface WeekItem {
  /** The week id, such as "2027-W03". */
  id: string;
  deliveryDay: string;
  deliveryDate: string;
  cutOffDay: string;
  cutOffDate: string;
  /** The same as the gateway writes it. */
  dates?: DatesFragment;
  deliveryState: string;
  isSkipped: boolean;
  isEditable: boolean;
}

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
