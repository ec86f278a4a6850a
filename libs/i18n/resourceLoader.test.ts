/*
 * Checks which files the loader evaluates for a brand and locale, how it lays them over each
 * other, and whether the translation files are complete. Apart from the damaged file, the tests
 * read the real ones, so their expectations change with translations/. What has been evaluated is
 * read from `require.cache`, which fills up as the tests run.
 */
import { readdirSync } from 'node:fs';
import { requireTranslations } from './generated/requireTranslations';
import { readTranslationFile } from './readTranslationFile';
import { FileSystemResourceLoader } from './resourceLoader';
import type { ResourceSet } from './resources';

const loader = new FileSystemResourceLoader();

/**
 * Turns a path that ends in "/translations/tovalo/en.json" into "tovalo/en". Sorting makes the
 * result independent of the order of loading.
 */
const getEvaluatedFiles = () =>
  Object.keys(require.cache)
    .filter((path) => path.includes('/translations/'))
    .map((path) => path.replace(/.*\/translations\/(.*)\.json/, '$1'))
    .sort();

const countNamespaces = (resources: ResourceSet) =>
  Object.fromEntries(
    Object.entries(resources).map(([language, namespaces]) => [language, Object.keys(namespaces).length]),
  );

// Stands first: the other tests evaluate further files.
it('evaluates only the files of the brand and locale', () => {
  // Importing the list of files must not evaluate one of them: each waits behind a function.
  expect(getEvaluatedFiles()).toEqual([]);
  const resources = loader.loadResources('de-AT', 'tovalo');
  expect(Object.keys(resources)).toEqual(['de-AT', 'de', 'en']);
  // Three languages with two files each make six candidates. "ai-fallback/de-AT" and "tovalo/de"
  // don't exist, so four are evaluated.
  expect(getEvaluatedFiles()).toEqual(['ai-fallback/de', 'ai-fallback/en', 'tovalo/de-AT', 'tovalo/en']);
});

it('lays the texts of the brand over those for every brand', () => {
  const texts = loader.loadResources('en', 'tovalo').en?.['social-recipe-bridge'];
  expect(texts?.['social-recipe-bridge.menu.learn_more']).toBe('Find FAQs');
  expect(texts?.['social-recipe-bridge.menu.close_menu']).toBe('Close menu');
});

it('loads what there is for a brand or locale without texts of its own', () => {
  const forEveryBrand = (language: string) => Object.keys(readTranslationFile(`ai-fallback/${language}`) ?? {}).length;
  // A language without files keeps its entry, with no namespaces in it.
  expect(countNamespaces(loader.loadResources('en-US', 'brannoc'))).toEqual({ 'en-US': 0, en: forEveryBrand('en') });
  expect(countNamespaces(loader.loadResources('de-AT', 'korvane'))).toMatchObject({
    'de-AT': 0,
    de: forEveryBrand('de'),
  });
  // With an empty locale or brand not even English is loaded.
  expect(loader.loadResources('', 'tovalo')).toEqual({});
  expect(loader.loadResources('en-US', '')).toEqual({});
});

it('leaves out a file that fails', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const error = new Error('damaged');
  // This reader fails for the brand's file alone, so the text for every brand must survive.
  const damaged = new FileSystemResourceLoader((file) => {
    if (file === 'tovalo/en') throw error;
    return { cart: { 'cart.title': 'Cart' } };
  });
  expect(damaged.loadResources('en', 'tovalo')).toEqual({ en: { cart: { 'cart.title': 'Cart' } } });
  expect(log).toHaveBeenLastCalledWith('Error loading resource tovalo/en for tovalo/en:', error);
});

describe('the files', () => {
  const files = Object.keys(requireTranslations);

  it('are all listed: run tools/translations/generate.mjs otherwise', () => {
    const folders = readdirSync('translations', { withFileTypes: true }).filter((entry) => entry.isDirectory());
    const found = folders.flatMap(({ name }) => readdirSync(`translations/${name}`).map((file) => `${name}/${file}`));
    // `toEqual` compares arrays place by place, so the generated list must be in sorted order as
    // well as complete.
    expect(files).toEqual(found.map((file) => file.replace('.json', '')).sort());
  });

  it("hold a text in every locale for each of their brand's English ones", () => {
    // Only keys are gathered: a text that is there but empty counts as held.
    const getKeys = (file: string) =>
      Object.entries(readTranslationFile(file) ?? {}).flatMap(([namespace, table]) =>
        Object.keys(table).map((key) => `${namespace}: ${key}`),
      );
    // Those for all brands fill gaps, which differ by language: tools/translations/texts.test.ts finds what is left.
    const ofBrands = files.filter((file) => !file.startsWith('ai-fallback/'));
    const missing = ofBrands.flatMap((file) => {
      const own = new Set(getKeys(file));
      // "tovalo/de-AT" is held against "tovalo/en". An English file meets itself and lacks
      // nothing.
      const english = getKeys(file.replace(/\/.*/, '/en'));
      return english.filter((key) => !own.has(key)).map((key) => `${file} lacks ${key}`);
    });
    expect(missing).toEqual([]);
  });
});
