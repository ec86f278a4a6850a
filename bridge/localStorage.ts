import type { HostModules } from './hostContract';
import { hostModule } from './hostModule';

type HostStore = HostModules['SharedModulesLocalStorage'];

/** Never fails, since screens read the store while they are drawn. Without a store nothing lasts, and all else works. */
const ask = <Answer>(question: (store: HostStore) => Answer): Answer | undefined => {
  try {
    return question(hostModule('SharedModulesLocalStorage'));
  } catch (error) {
    console.error('[LocalStorage] The host could not answer:', error);
    return undefined;
  }
};

/** The host's key-value store: synchronous, and kept between launches. */
export const localStorage = {
  getString: (key: string): string | undefined => ask((store) => store.getString(key)) ?? undefined,
  getBoolean: (key: string): boolean | undefined => ask((store) => store.getBoolean(key)) ?? undefined,
  set: (key: string, value: string | boolean): void => ask((store) => store.set(key, value)),
  remove: (key: string): void => ask((store) => store.remove(key)),
};

const store = {
  ...localStorage,
  /** A text that is no JSON record counts as missing: another version of the app may have written it. */
  getObject: <T extends object>(key: string): T | undefined => {
    try {
      const value: unknown = JSON.parse(localStorage.getString(key) ?? 'null');
      return typeof value === 'object' && value !== null ? (value as T) : undefined;
    } catch {
      return undefined;
    }
  },
  setObject: (key: string, value: object): void => localStorage.set(key, JSON.stringify(value)),
};

export const useLocalStorage = () => store;
