/*
 * Finds the flag that stands for a locale. The lookup goes through one table, and a locale that
 * isn't in it at runtime gets the German flag, so a caller has an icon to draw in either case.
 */
import { Locale } from '@bridge/countries';
import type { CountryFlagIconName } from '@libs/design-system';

/**
 * The Record type makes the table complete: a new Locale member without a flag here doesn't
 * compile. Languages of one country repeat its flag, as enBE, frBE and nlBE do.
 */
export const localeCountryIconMapping: Record<Locale, CountryFlagIconName> = {
  [Locale.deAT]: 'AustriaM24px',
  [Locale.enAU]: 'AustraliaM24px',
  [Locale.enBE]: 'BelgiumM24px',
  [Locale.frBE]: 'BelgiumM24px',
  [Locale.nlBE]: 'BelgiumM24px',
  [Locale.enCA]: 'CanadaM24px',
  [Locale.frCA]: 'CanadaM24px',
  [Locale.deCH]: 'SwitzerlandM24px',
  [Locale.deDE]: 'GermanyM24px',
  [Locale.enDE]: 'GermanyM24px',
  [Locale.daDK]: 'DkM24px',
  [Locale.enDK]: 'DkM24px',
  [Locale.esES]: 'SpainM24px',
  [Locale.frFR]: 'FranceM24px',
  [Locale.enGB]: 'UkM24px',
  [Locale.enIE]: 'IrelandM24px',
  [Locale.itIT]: 'ItalyM24px',
  [Locale.frLU]: 'LuxembourgM24px',
  [Locale.enNL]: 'NetherlandsM24px',
  [Locale.nlNL]: 'NetherlandsM24px',
  [Locale.nbNO]: 'NorwayM24px',
  [Locale.enNZ]: 'NewzealandM24px',
  [Locale.enSE]: 'SeM24px',
  [Locale.svSE]: 'SeM24px',
  [Locale.enUS]: 'UsaM24px',
};

/** The host may know more markets than the layer has flags for. */
export const getCountryFlag = (locale: Locale): CountryFlagIconName =>
  localeCountryIconMapping[locale] ?? localeCountryIconMapping[Locale.deDE];
