/** Key to text. Keys are whole: a dot in them means nothing. Tables are shared and never changed. */
export type TranslationTable = Readonly<Record<string, string>>;
export type Namespaces = Readonly<Record<string, TranslationTable>>;
/** Language code to namespaces. */
export type ResourceSet = Readonly<Record<string, Namespaces>>;

/** The second table's text wins for a key that both hold. */
export const mergeResourceGroups = (first: TranslationTable, second: TranslationTable): TranslationTable => ({
  ...first,
  ...second,
});

/** The languages in which a text is looked for, in order: "de-AT", "de", "en". */
export const generateLanguageFallbacks = (locale: string): string[] => {
  const [language = ''] = locale.split('-', 1);
  return [...new Set([locale, language || locale, 'en'])];
};

/** The files of one language: the texts that every brand falls back on, and the brand's own. */
export const createResourcePaths = (language: string, brand: string) => ({
  aiFallback: `ai-fallback/${language}`,
  branded: `${brand}/${language}`,
});

const without = (table: TranslationTable, keys: string[]): TranslationTable => {
  const rest = { ...table };
  for (const key of keys) delete rest[key];
  return rest;
};

/**
 * An empty text counts as missing while a later language has one: it is left out, so that the lookup goes on. When all
 * are empty the text is empty, where i18next's own `returnEmptyString` would show the key.
 */
export const dropEmptyTexts = (resources: ResourceSet, languages: readonly string[]): ResourceSet => {
  const filled: Record<string, Namespaces> = { ...resources };
  for (const [index, language] of languages.slice(0, -1).entries()) {
    const later = languages.slice(index + 1);
    const namespaces: Record<string, TranslationTable> = { ...resources[language] };
    for (const [namespace, table] of Object.entries(namespaces)) {
      const gaps = Object.keys(table).filter(
        (key) => !table[key] && later.some((fallback) => resources[fallback]?.[namespace]?.[key]),
      );
      if (gaps.length) namespaces[namespace] = without(table, gaps);
    }
    filled[language] = namespaces;
  }
  return filled;
};
