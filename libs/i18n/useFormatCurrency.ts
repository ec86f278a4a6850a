import { Locale } from '@bridge/countries';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { useCallback } from 'react';
import { createFormatterCache } from './createFormatterCache';

const currencies: Record<Locale | 'ja-JP', string> = {
  [Locale.enAU]: 'AUD',
  [Locale.enCA]: 'CAD',
  [Locale.frCA]: 'CAD',
  [Locale.deCH]: 'CHF',
  [Locale.daDK]: 'DKK',
  [Locale.enDK]: 'DKK',
  [Locale.deAT]: 'EUR',
  [Locale.frBE]: 'EUR',
  [Locale.nlBE]: 'EUR',
  [Locale.enBE]: 'EUR',
  [Locale.deDE]: 'EUR',
  [Locale.enDE]: 'EUR',
  [Locale.esES]: 'EUR',
  [Locale.frFR]: 'EUR',
  [Locale.enIE]: 'EUR',
  [Locale.itIT]: 'EUR',
  [Locale.frLU]: 'EUR',
  [Locale.nlNL]: 'EUR',
  [Locale.enNL]: 'EUR',
  [Locale.enGB]: 'GBP',
  'ja-JP': 'JPY',
  [Locale.nbNO]: 'NOK',
  [Locale.enNZ]: 'NZD',
  [Locale.svSE]: 'SEK',
  [Locale.enSE]: 'SEK',
  [Locale.enUS]: 'USD',
};

/** The host may name a locale that the layer doesn't know. */
export const localeCurrencyMap: Readonly<Record<string, string | undefined>> = currencies;

export interface CurrencyOptions {
  /** An ISO 4217 code in place of the locale's currency. */
  currency?: string;
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
  /** Amounts come in cents unless told otherwise. */
  divideByCents?: boolean;
  currencyDisplay?: Intl.NumberFormatOptions['currencyDisplay'];
}

const getFormatter = createFormatterCache(
  (locale, options: Intl.NumberFormatOptions) => new Intl.NumberFormat(locale, options),
);

/** Writes amounts in the host's locale. The function stays the same while locale and options do. */
export const useFormatCurrency = ({
  currency,
  minimumFractionDigits = 2,
  maximumFractionDigits = 2,
  divideByCents = true,
  currencyDisplay = 'symbol',
}: CurrencyOptions = {}) => {
  const locale = AppConfigDataAccess.queries.useCurrentCountryState().data?.locale ?? Locale.enUS;
  return useCallback(
    (amount: number) => {
      const value = divideByCents ? amount / 100 : amount;
      // "12,5 €" is no price: only a whole amount goes without decimals.
      const isWhole = Number.isInteger(Number(value.toFixed(maximumFractionDigits)));
      return getFormatter(locale, {
        style: 'currency',
        currency: currency || localeCurrencyMap[locale] || 'USD',
        minimumFractionDigits: isWhole ? minimumFractionDigits : maximumFractionDigits,
        maximumFractionDigits,
        currencyDisplay,
      }).format(value);
    },
    [locale, currency, minimumFractionDigits, maximumFractionDigits, divideByCents, currencyDisplay],
  );
};
