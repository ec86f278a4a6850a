import { getRealCountryFromSystemCountry, SystemCountry } from '@bridge/countries';

interface Market {
  /** The offset of local times, without daylight saving. */
  offset: string;
  currencySign: string;
  currency: string;
  iso3: string;
  name: string;
  postcode: string;
  city: string;
  street: string;
  taxRate: number;
}

const unitedStates: Market = {
  offset: '-0500',
  currencySign: '$',
  currency: 'USD',
  iso3: 'USA',
  name: 'United States',
  postcode: '11201',
  city: 'Brooklyn',
  street: 'Willow Street',
  taxRate: 0.04,
};

const markets: Partial<Record<SystemCountry, Market>> = {
  [SystemCountry.US]: unitedStates,
  [SystemCountry.CA]: {
    offset: '-0500',
    currencySign: '$',
    currency: 'CAD',
    iso3: 'CAN',
    name: 'Canada',
    postcode: 'M4K 1P1',
    city: 'Toronto',
    street: 'Danforth Avenue',
    taxRate: 0.05,
  },
  [SystemCountry.AU]: {
    offset: '+1000',
    currencySign: '$',
    currency: 'AUD',
    iso3: 'AUS',
    name: 'Australia',
    postcode: '3065',
    city: 'Melbourne',
    street: 'Gertrude Street',
    taxRate: 0,
  },
  [SystemCountry.DE]: {
    offset: '+0100',
    currencySign: '€',
    currency: 'EUR',
    iso3: 'DEU',
    name: 'Germany',
    postcode: '10999',
    city: 'Berlin',
    street: 'Oranienstraße',
    taxRate: 0,
  },
};

export const getMarket = (country: SystemCountry): Market =>
  markets[getRealCountryFromSystemCountry(country)] ?? unitedStates;
