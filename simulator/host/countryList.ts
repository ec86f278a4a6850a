import type { Brand } from '@bridge/brands';
import { getCountriesFromBrand, getRealCountryFromSystemCountry, Locale, SystemCountry } from '@bridge/countries';

export const getMarkets = (brand: Brand) => {
  const markets = getCountriesFromBrand(brand);
  return markets.length > 0 ? markets : [SystemCountry.US];
};

export const getLocales = (country: SystemCountry) => {
  const region = getRealCountryFromSystemCountry(country);
  return Object.values(Locale).filter((locale) => locale.endsWith(region));
};

/** What the host hands over to the country selection: every market of the brand in each of its languages. */
export const getCountryList = (brand: Brand) =>
  getMarkets(brand).flatMap((country) => getLocales(country).map((locale) => ({ country, locale })));
