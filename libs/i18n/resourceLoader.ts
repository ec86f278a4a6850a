/*
 * Gathers the texts of a brand and locale into one set, with the languages in the order of lookup.
 * For each language the file for every brand is read first and the brand's own is laid over it,
 * namespace by namespace. Reading doesn't wait, so a browser must have preloaded the files:
 * otherwise the reader throws, and the file is logged and left out.
 */
import { readTranslationFile } from './readTranslationFile';
import {
  createResourcePaths,
  generateLanguageFallbacks,
  mergeResourceGroups,
  type Namespaces,
  type ResourceSet,
  type TranslationTable,
} from './resources';

export interface ResourceLoader {
  loadResources(locale: string, brand: string): ResourceSet;
}

export class FileSystemResourceLoader implements ResourceLoader {
  constructor(private readonly readFile = readTranslationFile) {}

  loadResources(locale: string, brand: string): ResourceSet {
    if (!locale || !brand) return {};
    return Object.fromEntries(
      generateLanguageFallbacks(locale).map((language) => [language, this.loadLanguage(language, brand)]),
    );
  }

  /** A file that fails is left out: lookups go on in the next language. */
  private loadLanguage(language: string, brand: string): Namespaces {
    const namespaces: Record<string, TranslationTable> = {};
    const { aiFallback, branded } = createResourcePaths(language, brand);
    // The brand comes second, so that its texts win.
    for (const path of [aiFallback, branded]) {
      try {
        for (const [namespace, table] of Object.entries(this.readFile(path) ?? {})) {
          const fallback = namespaces[namespace];
          // Merging makes a new table. Without a merge the reader's own table is handed on, so
          // callers must not change it.
          namespaces[namespace] = fallback ? mergeResourceGroups(fallback, table) : table;
        }
      } catch (error) {
        console.error(`Error loading resource ${path} for ${brand}/${language}:`, error);
      }
    }
    return namespaces;
  }
}

/** Gives a provider fixed texts. */
export class MockResourceLoader implements ResourceLoader {
  constructor(private mockData: ResourceSet = {}) {}

  loadResources(_locale: string, _brand: string): ResourceSet {
    return this.mockData;
  }

  /**
   * Counts for later loads; a set already handed out stays as it is.
   */
  setMockData(data: ResourceSet) {
    this.mockData = data;
  }
}
