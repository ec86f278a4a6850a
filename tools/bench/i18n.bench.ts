/*
 * Sets text handling against a plainer job on the same input: loading against JSON.parse, and
 * translateRaw against the client's own lookup. The translation files are read as strings once, at
 * module level, so no disk access falls into the timed runs. Both tests leave timing and printing
 * to compare.
 */
import { readFileSync } from 'node:fs';
import { createI18nClient } from '@libs/i18n/createI18nClient';
import { dropEmptyTexts } from '@libs/i18n/dropEmptyTexts';
import { generateLanguageFallbacks } from '@libs/i18n/languages';
import { FileSystemResourceLoader } from '@libs/i18n/resourceLoader';
import type { Namespaces } from '@libs/i18n/resources';
import { createTranslationRoot } from '@libs/i18n/translationRoot';
import { createTranslations } from '@libs/i18n/translations';
import { compare } from './compare';

const files = ['ai-fallback/de', 'tovalo/de-AT', 'ai-fallback/en', 'tovalo/en'];
const bytes = new Map(files.map((file) => [file, readFileSync(`translations/${file}.json`, 'utf8')]));
const languages = generateLanguageFallbacks('de-AT');

const parse = () => new Map([...bytes].map(([file, text]) => [file, JSON.parse(text) as Namespaces]));

/**
 * Parses anew on each call, so the measured side contains the whole baseline: a ratio of 1.5 means
 * that loading and dropping empty texts add half the parsing time.
 */
const load = () => {
  const parsed = parse();
  const loader = new FileSystemResourceLoader(createTranslationRoot((file) => parsed.get(file)));
  return dropEmptyTexts(loader.loadResources('de-AT', 'tovalo'), languages);
};

/**
 * Hands back a function for compare to time. One timed run is then 50 loads or 2,000 lookups, long
 * enough to stand out from the timer's noise.
 */
const repeat = (times: number, run: () => unknown) => () => {
  for (let round = 0; round < times; round++) run();
};

it('loads a brand and locale next to parsing the same bytes', () => {
  compare('loading texts / parsing their JSON', repeat(50, load), repeat(50, parse), 2);
});

it("looks texts up next to i18next's own lookup", () => {
  const client = createI18nClient({ lng: 'de-AT', resources: load() });
  const { translateRaw } = createTranslations(client)('store');
  const key = 'store.subscription-add-on.subscribe-modal-description';
  const deliveryDate = '3. März';

  compare(
    'translateRaw with a value / i18next',
    repeat(2000, () => translateRaw(key, { deliveryDate })),
    repeat(2000, () => client.t(key, { ns: 'store', deliveryDate })),
    1.5,
  );
  compare(
    'translateRaw without values / i18next',
    repeat(2000, () => translateRaw('store.save')),
    repeat(2000, () => client.t('store.save', { ns: 'store' })),
    1.5,
  );
});
