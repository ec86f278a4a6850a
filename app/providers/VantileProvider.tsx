import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { VantileThemeProvider } from '@libs/design-system';
import type { PropsWithChildren } from 'react';

/** The theme of the host's brand. Nothing below it mounts before the brand is known. */
export const VantileProvider = ({ children }: PropsWithChildren) => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  return brand ? <VantileThemeProvider brand={brand}>{children}</VantileThemeProvider> : null;
};
