import { Locale } from '@bridge/countries';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { createFormatterCache } from './createFormatterCache';

const getFormatter = createFormatterCache(
  (locale, options: Intl.NumberFormatOptions) => new Intl.NumberFormat(locale, options),
);

/** "34.6" as "34,6" in German. Whole numbers are the same in every language, and no formatter is made for them. */
export const formatNumber = (value: number, locale: string) => {
  if (Number.isInteger(value)) return String(value);
  try {
    return getFormatter(locale, { useGrouping: false }).format(value);
  } catch {
    return String(value); // A host may name a locale that no formatter knows, or none.
  }
};

/** Texts need no such help: numbers that are handed to `translateRaw` are written in their language. */
export const useFormatNumber = () => {
  const locale = AppConfigDataAccess.queries.useCurrentCountryState().data?.locale ?? Locale.enUS;
  return (value: number) => formatNumber(value, locale);
};
