import { addDays } from 'date-fns/addDays';
import { differenceInCalendarISOWeeks } from 'date-fns/differenceInCalendarISOWeeks';
import { differenceInWeeks } from 'date-fns/differenceInWeeks';
import { format } from 'date-fns/format';
import { isBefore } from 'date-fns/isBefore';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { subDays } from 'date-fns/subDays';

/** Week and year belong together: the last days of December can lie in the first week of the next year. */
export const ISO_WEEK = "RRRR-'W'II";

/** Delivery weeks begin on Saturday; two days later that is the Monday of their ISO week. */
export const formatQVWeek = (date: Date | number) => format(addDays(date, 2), ISO_WEEK);

export const getQVWeek = (date: Date | number = new Date()) => formatQVWeek(date);

export const getPreviousQVWeek = (date: Date | number = new Date()) => formatQVWeek(subDays(date, 7));

/**
 * The week that a text from outside names. The gateway refuses a mistyped one, and one that its year doesn't have: 2027 ends
 * with "2027-W52".
 */
export const readWeek = (text?: string): string | undefined => {
  const monday = parseISO(String(text)); // A host may send null.
  return isValid(monday) && format(monday, ISO_WEEK) === text ? text : undefined;
};

/** From the first week to the last, both included. */
export const countWeeks = (first: string, last: string) =>
  differenceInCalendarISOWeeks(parseISO(last), parseISO(first)) + 1;

/** Whether more than so many whole weeks have passed since. */
export const isNumberOfWeeksInThePast = (date: Date | number | string, weeks: number) => {
  const [moment, now] = [new Date(date), new Date()];
  return isBefore(moment, now) && differenceInWeeks(now, moment) > weeks;
};
