/*
 * Turns a date into the texts of the tile and its spoken label. `format` reads local fields, so
 * the UTC year, month and day are first rebuilt as a local date: 00:30 UTC on 6 March gives the
 * 6th even where clocks still show the 5th. The commas in the patterns only mark where the result
 * is split.
 */
import type { Locale } from 'date-fns';
import { format } from 'date-fns/format';
import { type Say, sayInEnglish } from '../../accessibility/useWords';
import type { CalendarIconVariant } from './CalendarIcon.styles';

/**
 * Adding a variant without a word here fails to compile. The words are put through `say` before
 * use.
 */
const VARIANT_LABELS = {
  brandActive: 'Active',
  neutralActive: 'Active',
  pastDeliveries: 'Past',
  shifts: 'Shifts',
  skipped: 'Skipped',
} as const satisfies Record<CalendarIconVariant, string>;

/** Delivery days are days in UTC, wherever the customer is. */
const formatUtcDay = (date: Date, pattern: string, locale: Locale) =>
  format(new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()), pattern, { locale }).split(',');

/** The three lines of the tile: "TUE", "05", "MAR". */
export const getTileTexts = (date: Date, locale: Locale) => {
  // Only the names are upper-cased; 1 January 2024 in `de-AT` gives "MO.", "01" and "JÄN.".
  const [weekday = '', day = '', month = ''] = formatUtcDay(date, 'EEE,dd,MMM', locale);
  return { weekday: weekday.toLocaleUpperCase(), day, month: month.toLocaleUpperCase() };
};

/** "Tuesday 5th March, Skipped" */
export const defaultAccessibilityLabel = (
  date: Date,
  variant: CalendarIconVariant,
  locale: Locale,
  say: Say = sayInEnglish,
) => `${formatUtcDay(date, 'EEEE,do,MMMM', locale).join(' ')}, ${say(VARIANT_LABELS[variant])}`;
