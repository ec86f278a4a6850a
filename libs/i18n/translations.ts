import type { i18n } from 'i18next';
import { createContext } from 'react';
import { breakLines } from './breakLines';

/** "{{ delivery date }}"; the group is the name. Only for `split` and `replace`, which begin anew on each call. */
export const PLACEHOLDER = /\{\{\s*(.+?)\s*\}\}/gs;

export type TranslationParams = Record<string, unknown>;

export interface Translations {
  /** The text of a key, else the English fallback, with the placeholders filled; else the key. */
  translateRaw(key: string, params?: TranslationParams, fallback?: string): string;
}

const noParams: TranslationParams = {};

/** As a translated text is filled: a placeholder without a value stays. */
const fillPlaceholders = (text: string, params: TranslationParams) =>
  text.replace(PLACEHOLDER, (placeholder, name) =>
    params[name] === undefined ? placeholder : String(params[name] ?? ''),
  );

const withoutTexts: Translations = {
  translateRaw: (key, params = noParams, fallback) => (fallback ? fillPlaceholders(fallback, params) : key),
};

/** A shortened month at the end of a sentence ("20 janv.") brings its own full stop: the sentence gets no second one. */
const endOnce = (text: string, params: TranslationParams) =>
  Object.values(params).reduce<string>(
    (written, value) =>
      typeof value === 'string' && value.endsWith('.') ? written.replaceAll(`${value}.`, () => value) : written,
    text,
  );

const bind = (client: i18n, namespace: string): Translations => {
  const lookUp = (key: string, params = noParams) => {
    // Remote content may have no key for a text: then none is missing.
    if (!key) return key;
    // The values stand apart from i18next's own options, which have names of their own.
    const options = { ns: namespace, replace: params, nest: false };
    const { count } = params;
    const text = client.t(key, typeof count === 'number' ? { ...options, count } : options);
    return endOnce(breakLines(text), params);
  };

  return {
    translateRaw: (key, params, fallback) => {
      const text = lookUp(key, params);
      return text === key ? withoutTexts.translateRaw(key, params, fallback) : text;
    },
  };
};

/** Gives each namespace of a client one lookup, the same on every call. */
export const createTranslations = (client: i18n) => {
  const bound = new Map<string, Translations>();
  return (namespace: string): Translations => {
    const translations = bound.get(namespace) ?? bind(client, namespace);
    bound.set(namespace, translations);
    return translations;
  };
};

/** Without a provider, as in tests of single components, a lookup gives the fallback or the key. */
export const TranslationContext = createContext<(namespace: string) => Translations>(() => withoutTexts);
