/*
 * Serves translation files from memory: `preloadTranslations` fetches and stores them,
 * `readTranslationFile` then reads them without waiting. A listed file that is read before its
 * fetch has ended throws, while an unlisted one gives undefined.
 */
import { importTranslations } from './generated/importTranslations';
import { createResourcePaths, generateLanguageFallbacks, type Namespaces } from './resources';

type TranslationFile = keyof typeof importTranslations;

const isTranslationFile = (file: string): file is TranslationFile => file in importTranslations;

/**
 * Never emptied: the texts of an earlier brand or locale stay readable.
 */
const loaded = new Map<string, Namespaces>();

export const readTranslationFile = (file: string): Namespaces | undefined => {
  if (isTranslationFile(file) && !loaded.has(file)) {
    throw new Error(`translations/${file}.json has not been fetched: await preloadTranslations first`);
  }
  return loaded.get(file);
};

const load = async (file: TranslationFile) => {
  const module: { default: Namespaces } = await importTranslations[file]();
  loaded.set(file, module.default);
};

/**
 * Fetches the texts of a brand and locale. Screens read them while rendering: whoever publishes an app configuration
 * awaits this first.
 */
export const preloadTranslations = async (brand: string, locale: string): Promise<void> => {
  // "de-AT" gives six names, two for each of "de-AT", "de" and "en"; the filter below drops those
  // that aren't listed.
  const files = generateLanguageFallbacks(locale).flatMap((language) =>
    Object.values(createResourcePaths(language, brand)),
  );
  await Promise.all(files.filter(isTranslationFile).map(load));
};
