import { readTranslationFile } from './readTranslationFile';
import type { Namespaces, TranslationTable } from './resources';

/** The texts as a tree of files, "./<brand>/<language>/<namespace>.json". */
interface TranslationRoot {
  /** The paths below a prefix, in ascending order. */
  list(prefix: string): string[];
  read(path: string): TranslationTable;
}

/** On disk one file holds all namespaces of a brand and language: a start evaluates three or four files, not eighty. */
export const createTranslationRoot = (readFile: (file: string) => Namespaces | undefined): TranslationRoot => ({
  list: (prefix) => Object.keys(readFile(prefix.slice(2, -1)) ?? {}).map((namespace) => `${prefix}${namespace}.json`),
  read: (path) => {
    const end = path.lastIndexOf('/');
    const table = readFile(path.slice(2, end))?.[path.slice(end + 1, -'.json'.length)];
    if (!table) throw new Error(`${path} does not exist`);
    return table;
  },
});

export const translationRoot = createTranslationRoot(readTranslationFile);
