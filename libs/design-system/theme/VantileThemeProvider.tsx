import { createContext, type ReactNode, useContext } from 'react';
import { Brand } from './Brand';
import { themeMap } from './themeMap';
import type { VantileTheme } from './VantileTheme';

/** Undefined outside a provider, and not the default theme, so that this is built only where it is used. */
export const VantileThemeContext = createContext<VantileTheme | undefined>(undefined);

interface Props {
  /** The host's brand. One without a theme, such as "jub", gets the default. */
  brand?: string;
  children: ReactNode;
}

export const VantileThemeProvider = ({ brand = Brand.vantile, children }: Props) => {
  const theme = themeMap[brand as Brand] ?? themeMap.vantile;
  return <VantileThemeContext value={theme}>{children}</VantileThemeContext>;
};

export const useVantileTheme = () => useContext(VantileThemeContext) ?? themeMap.vantile;
