import { createContext, type ReactNode, useContext } from 'react';
import { Brand } from './Brand';
import { themeMap } from './themeMap';
import type { VantileTheme } from './VantileTheme';

/** Empty outside a provider, so that the default theme is built only for those who ask for it. */
export const VantileThemeContext = createContext<VantileTheme | undefined>(undefined);

interface Props {
  /** The host's brand, which may be one without a look of its own: it gets the default. */
  brand?: string;
  children: ReactNode;
}

export const VantileThemeProvider = ({ brand = Brand.vantile, children }: Props) => {
  const theme = themeMap[brand as Brand] ?? themeMap.vantile;
  return <VantileThemeContext value={theme}>{children}</VantileThemeContext>;
};

export const useVantileTheme = () => useContext(VantileThemeContext) ?? themeMap.vantile;
