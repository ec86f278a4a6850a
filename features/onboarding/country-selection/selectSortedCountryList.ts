import type { CountryListItem } from '../routes';

/** By region, then by language; a locale without a region comes first. */
export const selectSortedCountryList = (countryList: readonly CountryListItem[]): CountryListItem[] =>
  countryList
    .map((item) => {
      const [language = '', region = ''] = item.locale.split('-');
      return { item, language, region };
    })
    .sort((a, b) => a.region.localeCompare(b.region) || a.language.localeCompare(b.language))
    .map(({ item }) => item);
