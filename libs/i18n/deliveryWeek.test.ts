/*
 * Pins the arithmetic of delivery weeks at its edges: from Friday to Saturday, over New Year and
 * in a year of 53 weeks.
 */
import { countWeeks, formatQVWeek, getPreviousQVWeek, isNumberOfWeeksInThePast } from './deliveryWeek';

it.each([
  ['2024-12-27T23:59', '2024-W52'],
  ['2024-12-28T00:00', '2025-W01'],
  ['2024-12-30T12:00', '2025-W01'],
  ['2025-01-03T23:59', '2025-W01'],
  ['2025-01-04T00:00', '2025-W02'],
  ['2026-12-29T12:00', '2026-W53'],
  ['2027-01-01T12:00', '2026-W53'],
  ['2027-01-02T12:00', '2027-W01'],
])('%s lies in the delivery week %s', (date, week) => {
  expect(formatQVWeek(new Date(date))).toBe(week);
});

it('names the delivery week before', () => {
  expect(getPreviousQVWeek(new Date('2025-01-04T00:00'))).toBe('2025-W01');
});

it('tells whether more than so many whole weeks have passed', () => {
  // The extra 0.1 day in the cases below keeps a clock change of an hour from turning 14 days into
  // 13.
  const daysAgo = (days: number) => Date.now() - days * 24 * 3600_000;
  expect(isNumberOfWeeksInThePast(daysAgo(14.1), 2)).toBe(false);
  expect(isNumberOfWeeksInThePast(daysAgo(14.1), 1)).toBe(true);
  expect(isNumberOfWeeksInThePast(daysAgo(-30), 0)).toBe(false);
  expect(isNumberOfWeeksInThePast('soon', 0)).toBe(false);
});

it('counts weeks across New Year, also in a year of 53 weeks', () => {
  expect(countWeeks('2027-W02', '2027-W02')).toBe(1);
  // W52, W53, W01 and W02: both ends count.
  expect(countWeeks('2026-W52', '2027-W02')).toBe(4);
});
