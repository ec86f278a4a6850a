import './pluralRules';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { createInstance, type InitOptions } from 'i18next';
import { type PropsWithChildren, useMemo } from 'react';
import { useTracer } from '../observability/useTracer';
import type { TracerHandle } from '../tracing/getTracer';
import { SessionManager } from '../tracing/SessionManager';
import { SPAN_KEYS } from '../tracing/spanKeys';
import { FileSystemResourceLoader, type ResourceLoader } from './resourceLoader';
import { dropEmptyTexts, generateLanguageFallbacks } from './resources';
import { createTranslations, TranslationContext } from './translations';

const defaultOptions: InitOptions = {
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
const createI18nClient = (options: InitOptions) => {
  const client = createInstance();
  client.init({ ...defaultOptions, ...options });
  return client;
};

const TRACED_SHARE = 0.1;

/** Counts every miss in the session, and traces a sample: each key once at most. */
const reportMissingKey = (key: string, createEventSpan: TracerHandle['createEventSpan']) => {
  const session = SessionManager.getInstance();
  session.trackMissingTranslation(key);
  if (session.hasTracedTranslationKey(key) || Math.random() >= TRACED_SHARE) return;
  createEventSpan(SPAN_KEYS.TRANSLATION_MISSING, undefined, { 'translation.key': key });
  session.markTranslationKeyAsTraced(key);
};

const sharedLoader = new FileSystemResourceLoader();

type Props = PropsWithChildren<{ resourceLoader?: ResourceLoader }>;

/** Gives everything below it the texts of the host's brand and locale. */
export const AppWithTranslation = ({ children, resourceLoader = sharedLoader }: Props) => {
  const { data: config } = AppConfigDataAccess.queries.useAppConfigState();
  // A host may leave the locale out, and the crash screen that follows must have texts, too.
  const locale = config?.locale || 'en';
  const brand = config?.brand ?? '';
  const { createEventSpan } = useTracer();

  const translations = useMemo(() => {
    const client = createI18nClient({
      lng: locale,
      resources: dropEmptyTexts(resourceLoader.loadResources(locale, brand), generateLanguageFallbacks(locale)),
      saveMissing: true,
      missingKeyHandler: (_languages, _namespace, key) => reportMissingKey(key, createEventSpan),
    });
    return createTranslations(client);
  }, [locale, brand, resourceLoader, createEventSpan]);

  return <TranslationContext value={translations}>{children}</TranslationContext>;
};
