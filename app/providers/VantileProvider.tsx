import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { VantileThemeProvider, WordsProvider } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { PropsWithChildren } from 'react';

/** The look of the host's brand, and the customer's language. Nothing below it mounts before the brand is known. */
export const VantileProvider = ({ children }: PropsWithChildren) => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const { translateRaw } = useT9n('design-system');
  if (!brand) return null;
  return (
    <VantileThemeProvider brand={brand}>
      <WordsProvider value={(english, values) => translateRaw(english, values, english)}>{children}</WordsProvider>
    </VantileThemeProvider>
  );
};
