import { addDays, differenceInWeeks, format, isBefore, subDays } from 'date-fns';

/** Week and year belong together: the last days of December can lie in the first week of the next year. */
export const ISO_WEEK = "RRRR-'W'II";

/** Delivery weeks begin on Saturday; two days later that is the Monday of their ISO week. */
export const formatQVWeek = (date: Date | number) => format(addDays(date, 2), ISO_WEEK);

export const getQVWeek = (date: Date | number = new Date()) => formatQVWeek(date);

export const getPreviousQVWeek = (date: Date | number = new Date()) => formatQVWeek(subDays(date, 7));

/** Whether more than so many whole weeks have passed since. */
export const isNumberOfWeeksInThePast = (date: Date | number | string, weeks: number) => {
  const [moment, now] = [new Date(date), new Date()];
  return isBefore(moment, now) && differenceInWeeks(now, moment) > weeks;
};
