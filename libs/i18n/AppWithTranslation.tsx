import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { type PropsWithChildren, useMemo } from 'react';
import { useTracer } from '../observability/useTracer';
import { createI18nClient } from './createI18nClient';
import { dropEmptyTexts } from './dropEmptyTexts';
import { generateLanguageFallbacks } from './languages';
import { reportMissingKey } from './reportMissingKey';
import { FileSystemResourceLoader, type ResourceLoader } from './resourceLoader';
import { createTranslations, TranslationContext } from './translations';

const sharedLoader = new FileSystemResourceLoader();

type Props = PropsWithChildren<{ resourceLoader?: ResourceLoader }>;

/** Gives everything below it the texts of the host's brand and locale. */
export const AppWithTranslation = ({ children, resourceLoader = sharedLoader }: Props) => {
  const { data: config } = AppConfigDataAccess.queries.useAppConfigState();
  // No error boundary is above this, and a host may write null for what it doesn't know yet.
  const locale = config?.locale ?? '';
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
