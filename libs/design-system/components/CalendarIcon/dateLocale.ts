import type { Locale } from 'date-fns';

/** Read when first asked for: an app speaks one language. Regions that write dates like their language need no entry. */
const locales: Partial<Record<string, () => Locale>> = {
  da: () => require('date-fns/locale/da').da,
  de: () => require('date-fns/locale/de').de,
  'de-AT': () => require('date-fns/locale/de-AT').deAT,
  es: () => require('date-fns/locale/es').es,
  fr: () => require('date-fns/locale/fr').fr,
  it: () => require('date-fns/locale/it').it,
  nb: () => require('date-fns/locale/nb').nb,
  nl: () => require('date-fns/locale/nl').nl,
  sv: () => require('date-fns/locale/sv').sv,
};

const getEnglish = (): Locale => require('date-fns/locale/en-US').enUS;

/** The names of days and months for a tag such as "de-AT"; English where a language is missing. */
export const getDateLocale = (tag: string) => (locales[tag] ?? locales[tag.slice(0, 2)] ?? getEnglish)();
