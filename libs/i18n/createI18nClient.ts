import './pluralRules';
import { createInstance, type InitOptions } from 'i18next';

export const defaultOptions: InitOptions = {
  initAsync: false,
  fallbackLng: 'en',
  ns: ['main'],
  defaultNS: 'main',
  // Keys are whole texts: dots, blanks and brackets belong to them.
  keySeparator: false,
  nsSeparator: false,
  // Native text needs no escaping, and rich text is sanitised where it is shown.
  interpolation: { escapeValue: false },
  saveMissingPlurals: false,
};

/** An independent client, ready when the call returns. */
export const createI18nClient = (options: InitOptions = {}) => {
  const client = createInstance();
  client.init({ ...defaultOptions, ...options });
  return client;
};
