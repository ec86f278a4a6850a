import { Brand } from './brands';

/**
 * The market code held in the app configuration: real two-letter countries, and pseudo codes under which a further
 * brand serves a country that another brand already has.
 */
export enum SystemCountry {
  AT = 'AT',
  AU = 'AU',
  BE = 'BE',
  CA = 'CA',
  CH = 'CH',
  DE = 'DE',
  DK = 'DK',
  ES = 'ES',
  FR = 'FR',
  GB = 'GB',
  IE = 'IE',
  IT = 'IT',
  LU = 'LU',
  NL = 'NL',
  NO = 'NO',
  NZ = 'NZ',
  SE = 'SE',
  US = 'US',
  XA = 'XA',
  XB = 'XB',
  XC = 'XC',
  XD = 'XD',
  XE = 'XE',
  XF = 'XF',
  XG = 'XG',
  XH = 'XH',
  XI = 'XI',
  XJ = 'XJ',
  XM = 'XM',
  XN = 'XN',
  XO = 'XO',
  XP = 'XP',
  XQ = 'XQ',
  XR = 'XR',
}

export enum Locale {
  daDK = 'da-DK',
  deAT = 'de-AT',
  deCH = 'de-CH',
  deDE = 'de-DE',
  enAU = 'en-AU',
  enBE = 'en-BE',
  enCA = 'en-CA',
  enDE = 'en-DE',
  enDK = 'en-DK',
  enGB = 'en-GB',
  enIE = 'en-IE',
  enNL = 'en-NL',
  enNZ = 'en-NZ',
  enSE = 'en-SE',
  enUS = 'en-US',
  esES = 'es-ES',
  frBE = 'fr-BE',
  frCA = 'fr-CA',
  frFR = 'fr-FR',
  frLU = 'fr-LU',
  itIT = 'it-IT',
  nbNO = 'nb-NO',
  nlBE = 'nl-BE',
  nlNL = 'nl-NL',
  svSE = 'sv-SE',
}

const realCountries: Partial<Record<SystemCountry, SystemCountry>> = {
  [SystemCountry.XA]: SystemCountry.US,
  [SystemCountry.XB]: SystemCountry.CA,
  [SystemCountry.XC]: SystemCountry.US,
  [SystemCountry.XD]: SystemCountry.CA,
  [SystemCountry.XE]: SystemCountry.US,
  [SystemCountry.XF]: SystemCountry.GB,
  [SystemCountry.XG]: SystemCountry.BE,
  [SystemCountry.XH]: SystemCountry.NL,
  [SystemCountry.XI]: SystemCountry.SE,
  [SystemCountry.XJ]: SystemCountry.DE,
  [SystemCountry.XM]: SystemCountry.DK,
  [SystemCountry.XN]: SystemCountry.AU,
  [SystemCountry.XO]: SystemCountry.US,
  [SystemCountry.XP]: SystemCountry.NL,
  [SystemCountry.XQ]: SystemCountry.US,
  [SystemCountry.XR]: SystemCountry.AU,
};

const { AT, AU, BE, CA, CH, DE, DK, ES, FR, GB, IE, IT, LU, NL, NO, NZ, SE, US } = SystemCountry;
const { XA, XB, XC, XD, XE, XF, XG, XH, XI, XJ, XM, XN, XO, XP, XQ, XR } = SystemCountry;

const brandCountries: Record<Brand, readonly SystemCountry[]> = {
  [Brand.korvane]: [XA, XD, XG, XH, XI, XJ, XM],
  [Brand.ambrivo]: [XN],
  [Brand.dunmoric]: [XB],
  [Brand.simbrel]: [XC, XR],
  [Brand.pellatra]: [XE, XF, XP],
  [Brand.tovalo]: [US, AT, AU, BE, CA, CH, DE, DK, ES, FR, GB, IE, IT, LU, NL, NO, NZ, SE],
  [Brand.brannoc]: [XO],
  [Brand.wendrillo]: [XQ],
  [Brand.jub]: [],
};

export const getRealCountryFromSystemCountry = (market: SystemCountry): SystemCountry =>
  realCountries[market] ?? market;

export const getCountriesFromBrand = (brand: Brand): readonly SystemCountry[] => brandCountries[brand];

export const getCurrentBrandFromSystemCountry = (market: SystemCountry): Brand | undefined =>
  Object.values(Brand).find((brand) => brandCountries[brand].includes(market));
