/*
 * Searches the sources of four top folders for quoted token paths and looks each one up in the
 * theme of every brand. A path that a theme lacks becomes one line with file, path and brand, so
 * an empty list means that all were found.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Brand } from './Brand';
import { themeMap } from './themeMap';

const root = join(__dirname, '../../..');

/**
 * Test files are left out because they may hold wrong paths on purpose, as the one below does.
 */
const sources = ['app', 'features', 'libs', 'shop']
  .flatMap((floor) =>
    readdirSync(join(root, floor), { recursive: true, encoding: 'utf8' }).map((file) => join(floor, file)),
  )
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file));

/** Token paths in quotes; a `${part}` of a composed one stands for any key. */
const findPaths = (source: string) =>
  [...source.matchAll(/(['"`])((?:components|global|alias)\.(?:(?!\1).)+)\1/g)].map(([, , path = '']) => path);

/**
 * `alias.color.${tone}.background.light` becomes `^alias\.color\.[\w.]+\.background\.light$`. The
 * class includes the dot, so one placeholder may span several keys.
 */
const toPattern = (path: string) => new RegExp(`^${path.replaceAll('.', '\\.').replaceAll(/\$\{.*?\}/g, '[\\w.]+')}$`);

/**
 * Lists groups as well as leaves, since a style may name a whole group, such as a shadow offset.
 */
const getPaths = (tokens: object, prefix = ''): string[] =>
  Object.entries(tokens).flatMap(([key, value]) => [
    prefix + key,
    ...(typeof value === 'object' ? getPaths(value, `${prefix}${key}.`) : []),
  ]);

const themes = Object.values(Brand).map((brand) => ({ brand, paths: new Set(getPaths(themeMap[brand])) }));

const findMissing = (path: string) =>
  themes.filter(({ paths }) => {
    if (!path.includes('${')) return !paths.has(path);
    const pattern = toPattern(path);
    return ![...paths].some((candidate) => pattern.test(candidate));
  });

const findFaults = (name: string, source: string) =>
  findPaths(source).flatMap((path) => findMissing(path).map(({ brand }) => `${name}: ${path} in ${brand}`));

it('tells a misspelt path from one that exists', () => {
  // `sm2` exists and `sm9` does not, so exactly one fault per theme is due.
  const source = ['sm2', 'sm9'].map((size) => `{ padding: 'global.spacing.${size}' }`).join();
  const composed = ['light', 'lihgt'].map((shade) => `\`alias.color.$\{tone}.background.${shade}\``).join();

  expect(findFaults('Plain', source)).toHaveLength(themes.length);
  expect(findFaults('Composed', composed)).toHaveLength(themes.length);
});

it('finds every token path of the project in all themes', () => {
  // Without this a scan that found no files would pass the next check.
  expect(sources).toContain('libs/design-system/components/Text/Text.styles.ts');
  expect(sources.flatMap((file) => findFaults(file, readFileSync(join(root, file), 'utf8')))).toEqual([]);
});
