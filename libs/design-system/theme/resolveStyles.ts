import type { StylesConfig, VantileStyles } from './stylesConfig';
import type { VantileTheme } from './VantileTheme';

interface Cache {
  tokens: Map<string, unknown>;
  styles: WeakMap<StylesConfig, VantileStyles>;
}

const caches = new WeakMap<VantileTheme, Cache>();

/** Every component that is mounted asks for the same tokens again. */
const getCache = (theme: VantileTheme) => {
  let cache = caches.get(theme);
  if (!cache) {
    cache = { tokens: new Map(), styles: new WeakMap() };
    caches.set(theme, cache);
  }
  return cache;
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const walk = (theme: VantileTheme, path: string) => {
  let value: unknown = theme;
  for (const key of path.split('.')) {
    if (!isRecord(value)) return undefined;
    value = value[key];
  }
  return value;
};

/** What stands at a dotted path from the theme's root, or undefined. */
export const findToken = (theme: VantileTheme, path: string) => {
  const { tokens } = getCache(theme);
  if (!tokens.has(path)) tokens.set(path, walk(theme, path));
  return tokens.get(path);
};

const resolveLeaf = (theme: VantileTheme, value: unknown) => {
  if (typeof value === 'string') return findToken(theme, value) ?? value;
  return typeof value === 'function' ? value(theme) : value;
};

const mapValues = (record: Record<string, unknown>, map: (value: unknown) => unknown) => {
  const result: Record<string, unknown> = {};
  // Runs with every component that is mounted, where a list of entries would take several times as long.
  for (const key in record) result[key] = map(record[key]);
  return result;
};

const resolveProperty = (theme: VantileTheme, value: unknown) =>
  isRecord(value) ? mapValues(value, (part) => resolveLeaf(theme, part)) : resolveLeaf(theme, value);

/** One result for each theme and configuration record, shared by every component that is styled with them. */
export const resolveStyles = <Name extends string>(theme: VantileTheme, config: StylesConfig<Name>) => {
  const { styles } = getCache(theme);
  let result = styles.get(config);
  if (!result) {
    result = mapValues(config, (style) =>
      mapValues(style as Record<string, unknown>, (value) => resolveProperty(theme, value)),
    ) as VantileStyles;
    styles.set(config, result);
  }
  return result as VantileStyles<Name>;
};
