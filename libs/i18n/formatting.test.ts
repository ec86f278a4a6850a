/*
 * Checks the hooks that write money, discounts and dates for the locale that the simulated host
 * names. A test that depends on this locale first awaits `configure`, then renders a hook and
 * calls the function that the hook returns. The listeners are set up once, before the first test
 * configures the host.
 */
import { Locale } from '@bridge/countries';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { host } from '@simulator/testing/host';
import { act, renderHook } from '@testing-library/react-native';
import { type CurrencyOptions, useFormatCurrency } from './useFormatCurrency';
import { DATE_FORMATS, useFormatDate } from './useFormatDate';
import { DISCOUNT_TYPES, useFormatDiscount } from './useFormatDiscount';

beforeAll(setupListeners);

const configure = (locale: Locale) =>
  act(async () => {
    await host.configure({ locale });
    // One turn of the timer queue lets promise callbacks that are already waiting run inside
    // `act`, so that the state they set is rendered before a test reads it.
    await new Promise((resolve) => setTimeout(resolve));
  });

/**
 * Intl puts no-break spaces into amounts and times. `\s` matches these too, so the expected texts
 * can use plain blanks.
 */
const plain = (text: string) => text.replace(/\s/g, ' ');

// Amounts are cents unless `divideByCents` is false: 1299 is 12.99. With a minimum of 0 decimals 5
// becomes "$5", while 5.567 rounds to 5.57, which isn't whole and so keeps two decimals.
it.each<[Locale, number, CurrencyOptions, string]>([
  [Locale.enUS, 1299, {}, '$12.99'],
  [Locale.deDE, 1299, {}, '12,99 €'],
  [Locale.frCA, 1299, {}, '12,99 $'],
  [Locale.svSE, 129900, {}, '1 299,00 kr'],
  [Locale.enUS, 1299, { currency: 'EUR' }, '€12.99'],
  [Locale.enUS, 5, { divideByCents: false, minimumFractionDigits: 0 }, '$5'],
  [Locale.enUS, 5.567, { divideByCents: false, minimumFractionDigits: 0 }, '$5.57'],
  [Locale.deDE, 12.5, { divideByCents: false, minimumFractionDigits: 0 }, '12,50 €'],
  [Locale.enUS, 1299, { currencyDisplay: 'code' }, 'USD 12.99'],
])('writes money in %s', async (locale, amount, options, text) => {
  await configure(locale);
  const { result } = renderHook(() => useFormatCurrency(options));
  expect(plain(result.current(amount))).toBe(text);
});

it('writes discounts', async () => {
  await configure(Locale.enUS);
  const { result, rerender } = renderHook((convertBasisPoints: boolean) => useFormatDiscount({ convertBasisPoints }), {
    initialProps: true,
  });
  const { PERCENT, FIXED } = DISCOUNT_TYPES;
  // 1250 basis points are 12.5 percent, written as 13.
  expect(result.current({ discountAmount: 1250, discountType: PERCENT })).toBe('13%');
  expect(result.current({ discountType: PERCENT })).toBe('0%');
  expect(result.current({ discountAmount: 500, discountType: FIXED })).toBe('$5.00');
  rerender(false);
  expect(result.current({ discountAmount: 15, discountType: PERCENT })).toBe('15%');
});

it('writes dates as the device’s calendar and clock show them', async () => {
  await configure(Locale.enUS);
  const { result } = renderHook(useFormatDate);
  // Months count from 0, so 2 is March.
  const date = new Date(2025, 2, 4, 18, 5);
  expect(result.current(date)).toBe('Tuesday, Mar 4, 2025');
  expect(plain(result.current(date.getTime(), DATE_FORMATS.SHORT_DATE_TIME))).toBe('Mar 4, 6:05 PM');
  expect(result.current('2025-07-04T00:00', DATE_FORMATS.WEEKDAY_MONTH_DAY, 'fr-FR')).toBe('vendredi 4 juillet');

  // Naming the same locale again must leave the function as it was, or whatever is memoised on it
  // would be computed anew.
  const sameFunction = result.current;
  await configure(Locale.enUS);
  expect(result.current).toBe(sameFunction);
  await configure(Locale.deDE);
  expect(result.current(date, DATE_FORMATS.DAY)).toBe('Di');
});

it.each([300, -600])('writes the day that a text names, whatever day it is there (%i)', async (minutes) => {
  await configure(Locale.enUS);
  const { result } = renderHook(useFormatDate);
  // The offset is what must be added to local time to reach UTC: 300 stands for UTC-5, -600 for
  // UTC+10.
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(minutes);
  expect(result.current('2025-07-04', DATE_FORMATS.DATE)).toBe('Jul 4');
  expect(result.current('2025-07-04T23:59:59-0500', DATE_FORMATS.DATE)).toBe('Jul 4');
  expect(result.current('2025-07-04T00:30:00+02:00', DATE_FORMATS.SHORT)).toBe('Fri, Jul 4');
  // Once the clock time is written too, the moment counts: 22:00 UTC is 17:00 on 4 July at UTC-5,
  // but 08:00 on 5 July at UTC+10.
  const time = plain(result.current('2025-07-04T22:00:00Z', DATE_FORMATS.SHORT_DATE_TIME));
  expect(time).toBe(minutes > 0 ? 'Jul 4, 5:00 PM' : 'Jul 5, 8:00 AM');
  offset.mockRestore();
});

it('writes nothing for what is no date or no locale', () => {
  const { result } = renderHook(useFormatDate);
  // 0 counts as no date here, although it is a valid timestamp.
  for (const date of [undefined, null, '', 0, 'soon', new Date(Number.NaN)]) expect(result.current(date)).toBe('');
  expect(result.current(new Date(), DATE_FORMATS.DAY, 'not a locale')).toBe('');
});
