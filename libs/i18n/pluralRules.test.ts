/*
 * Compares the shipped plural rules with the platform's for the whole numbers from 0 to 119.
 */
import { runInNewContext } from 'node:vm';
import { ShippedPluralRules } from './pluralRules';

// Node's own; tests otherwise run without, as phones do.
const { PluralRules } = runInNewContext('Intl');

it.each(['da-DK', 'de', 'en-US', 'es-ES', 'fr-LU', 'it', 'nb-NO', 'nl-BE', 'sv-SE'])(
  'counts in %s as Intl does',
  (locale) => {
    const counts = Array.from({ length: 120 }, (_, count) => count);
    const [own, platform] = [new ShippedPluralRules(locale), new PluralRules(locale)];
    // The languages part at 0: "one" in French, "other" in German.
    expect(counts.map((count) => own.select(count))).toEqual(counts.map((count) => platform.select(count)));
  },
);
