/*
 * Holds the simulated data of each market and writes local times with the right offset. A country
 * is first mapped to its real country and then looked up; the market's time zone then gives the
 * offset for a date, which is remembered.
 */
import { getRealCountryFromSystemCountry, SystemCountry } from '@bridge/countries';

interface Market {
  timeZone: string;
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
  timeZone: 'America/New_York',
  currencySign: '$',
  currency: 'USD',
  iso3: 'USA',
  name: 'United States',
  postcode: '11201',
  city: 'Brooklyn',
  street: 'Willow Street',
  taxRate: 0.04,
};

/**
 * Partial, because not each system country has an entry; getMarket answers with the United States
 * for the others.
 */
const markets: Partial<Record<SystemCountry, Market>> = {
  [SystemCountry.US]: unitedStates,
  [SystemCountry.CA]: {
    timeZone: 'America/Toronto',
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
    timeZone: 'Australia/Melbourne',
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
    timeZone: 'Europe/Berlin',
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

const offsets = new Map<string, string>();

/** Of a market's clocks at noon of a day, as "-0400". */
const findOffset = (timeZone: string, date: string) => {
  // Zone and date together form the key, since a zone's offset changes between summer and winter.
  const known = offsets.get(timeZone + date);
  if (known) return known;
  const name = new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'longOffset' }).format(
    new Date(`${date}T12:00:00Z`),
  );
  // The formatted text ends in something like "GMT-04:00", which becomes "-0400". At zero offset
  // it ends in plain "GMT", the pattern finds nothing, and "+0000" is used.
  const offset = /[+-]\d{2}:\d{2}$/.exec(name)?.[0].replace(':', '') ?? '+0000';
  offsets.set(timeZone + date, offset);
  return offset;
};

/** A time of day in a market, in summer or winter time: 2027-07-09T23:59:59-0400. */
export const writeLocalTime = (country: SystemCountry, date: string, time: string) =>
  `${date}T${time}${findOffset(getMarket(country).timeZone, date)}`;
