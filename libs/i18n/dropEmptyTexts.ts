import type { Namespaces, ResourceSet, TranslationTable } from './resources';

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
