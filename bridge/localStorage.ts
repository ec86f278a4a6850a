import { hostModule } from './hostModule';

/** The host's key-value store: synchronous, and kept between launches. */
export const localStorage = {
  getString: (key: string): string | undefined => hostModule('SharedModulesLocalStorage').getString(key) ?? undefined,
  getBoolean: (key: string): boolean | undefined =>
    hostModule('SharedModulesLocalStorage').getBoolean(key) ?? undefined,
  set: (key: string, value: string | boolean): void => hostModule('SharedModulesLocalStorage').set(key, value),
  remove: (key: string): void => hostModule('SharedModulesLocalStorage').remove(key),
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
