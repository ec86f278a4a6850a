import type { DatesFragment } from '@graphql';
import { DATE_FORMATS, formatDate } from '@libs/i18n/useFormatDate';
import type { WeekItem } from './WeekItem';

const skippedStates = ['DeliveryStatePaused', 'DeliveryStateDonated'];

interface Delivery {
  dates: DatesFragment;
  deliveryState: string;
  locale: string;
}

/** What a week says of its delivery. */
export const describeWeek = ({ dates, deliveryState, locale }: Delivery): Omit<WeekItem, 'id' | 'isEditable'> => ({
  deliveryDay: formatDate(dates.deliveryDate, DATE_FORMATS.DAY, locale),
  deliveryDate: formatDate(dates.deliveryDate, DATE_FORMATS.DATE_PADDED, locale),
  cutOffDay: formatDate(dates.cutOffDate, DATE_FORMATS.DAY, locale),
  cutOffDate: formatDate(dates.cutOffDate, DATE_FORMATS.DATE_PADDED, locale),
  closesAt: dates.cutOffDate ?? undefined,
  deliveryState,
  isSkipped: skippedStates.includes(deliveryState),
});
