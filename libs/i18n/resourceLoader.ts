import { generateLanguageFallbacks } from './languages';
import { createResourcePaths, parseResourcePath } from './resourcePaths';
import { mergeResourceGroups, type Namespaces, type ResourceSet, type TranslationTable } from './resources';
import { translationRoot } from './translationRoot';

export interface ResourceLoader {
  loadResources(locale: string, brand: string): ResourceSet;
}

export class FileSystemResourceLoader implements ResourceLoader {
  constructor(private readonly root = translationRoot) {}

  /** A file that fails is left out; lookups go on in the next language. */
  loadResources(locale: string, brand: string): ResourceSet {
    const resources: Record<string, Namespaces> = {};
    if (!locale || !brand) return resources;

    try {
      for (const language of generateLanguageFallbacks(locale)) {
        resources[language] = this.loadLanguage(language, brand);
      }
    } catch (error) {
      console.error(`Error loading resources for ${brand}:`, error);
    }
    return resources;
  }

  private loadLanguage(language: string, brand: string): Namespaces {
    const namespaces: Record<string, TranslationTable> = {};
    const { aiFallback, branded } = createResourcePaths(language, brand);
    // The brand comes second, so that its texts win.
    for (const prefix of [aiFallback, branded]) {
      for (const path of this.root.list(prefix)) {
        try {
          const namespace = parseResourcePath(path, prefix);
          const fallback = namespaces[namespace];
          const table = this.root.read(path);
          namespaces[namespace] = fallback ? mergeResourceGroups(fallback, table) : table;
        } catch (error) {
          console.error(`Error loading resource ${path} for ${brand}/${language}:`, error);
        }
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

  setMockData(data: ResourceSet) {
    this.mockData = data;
  }
}
