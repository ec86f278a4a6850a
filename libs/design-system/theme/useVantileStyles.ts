import { useMemo } from 'react';
import { resolveStyles } from './resolveStyles';
import type { StylesConfig } from './stylesConfig';
import { useVantileTheme } from './VantileThemeProvider';

/**
 * Resolves a configuration against the theme in force. It does so again only when one of `dependencies` changes, not when
 * the theme does: list the properties that the configuration was made from.
 */
export const useVantileStyles = <Name extends string>(
  stylesConfig: StylesConfig<Name>,
  dependencies: readonly unknown[] = [],
) => {
  'use no memo'; // React Compiler takes only lists that it can read here.
  const theme = useVantileTheme();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them.
  return useMemo(() => resolveStyles(theme, stylesConfig), dependencies);
};
