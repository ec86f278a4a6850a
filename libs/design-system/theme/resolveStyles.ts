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

const mapValues = (record: object, map: (value: unknown) => unknown) => {
  const result: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(record)) result[key] = map(value);
  return result;
};

const resolveProperty = (theme: VantileTheme, value: unknown) =>
  isRecord(value) ? mapValues(value, (part) => resolveLeaf(theme, part)) : resolveLeaf(theme, value);

const resolved = new WeakMap<VantileTheme, WeakMap<StylesConfig, VantileStyles>>();

/** One result for each theme and configuration record, shared by every component that is styled with them. */
export const resolveStyles = <Name extends string>(theme: VantileTheme, config: StylesConfig<Name>) => {
  let styles = resolved.get(theme);
  if (!styles) {
    styles = new WeakMap();
    resolved.set(theme, styles);
  }
  let result = styles.get(config);
  if (!result) {
    result = mapValues(config, (style) =>
      mapValues(style as object, (value) => resolveProperty(theme, value)),
    ) as VantileStyles;
    styles.set(config, result);
  }
  return result as VantileStyles<Name>;
};
