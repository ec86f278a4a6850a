import type { StylesConfig, VantileStyles } from './stylesConfig';
import type { VantileTheme } from './VantileTheme';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What stands at a dotted path from the theme's root, or undefined. */
export const findToken = (theme: VantileTheme, path: string) => {
  let value: unknown = theme;
  for (const key of path.split('.')) {
    if (!isRecord(value)) return undefined;
    value = value[key];
  }
  return value;
};

const resolveLeaf = (theme: VantileTheme, value: unknown) => {
  if (typeof value === 'string') return findToken(theme, value) ?? value;
  return typeof value === 'function' ? value(theme) : value;
};

const mapValues = (record: Record<string, unknown>, map: (value: unknown) => unknown) => {
  const result: Record<string, unknown> = {};
  // Several times as fast as `Object.entries`, and run whenever a component is mounted.
  for (const key in record) result[key] = map(record[key]);
  return result;
};

const resolveProperty = (theme: VantileTheme, value: unknown) =>
  isRecord(value) ? mapValues(value, (part) => resolveLeaf(theme, part)) : resolveLeaf(theme, value);

/** The latest result for each configuration: hundreds of mounted components share a few of them. */
const results = new WeakMap<StylesConfig, { theme: VantileTheme; styles: VantileStyles }>();

export const resolveStyles = <Name extends string>(theme: VantileTheme, config: StylesConfig<Name>) => {
  let result = results.get(config);
  if (result?.theme !== theme) {
    const styles = mapValues(config, (style) =>
      mapValues(style as Record<string, unknown>, (value) => resolveProperty(theme, value)),
    ) as VantileStyles;
    result = { theme, styles };
    results.set(config, result);
  }
  return result.styles as VantileStyles<Name>;
};
