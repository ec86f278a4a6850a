/*
 * Checks that the themes of all brands share one set of token paths, that building them leaves the
 * shared token data unchanged, and that a brand's tokens are read only on first access. One
 * brand's sorted paths are the reference for the rest.
 */
import { Brand } from './Brand';
import alias from './data/alias.json';
import globalTokens from './data/global.json';
import { themeMap } from './themeMap';

const getPaths = (tokens: object, prefix = ''): string[] =>
  Object.entries(tokens).flatMap(([key, value]) =>
    typeof value === 'object' ? getPaths(value, `${prefix}${key}.`) : `${prefix}${key}`,
  );

const reference = getPaths(themeMap.dunmoric).sort();

it.each(Object.values(Brand))('%s has every token of the reference theme and no other', (brand) => {
  const theme = themeMap[brand];

  expect(getPaths(theme).sort()).toEqual(reference);
  expect(Object.keys(theme.components)).toHaveLength(36);
  expect(theme.global).toEqual({ ...globalTokens, fontFamily: expect.anything() });
  // Shared colours stand beside the brand's own: neither may hide the other.
  expect(theme.alias).toMatchObject(alias);
  // A shared group would overwrite a brand's group of the same name, which the match above cannot
  // notice but a lower count shows.
  expect(Object.keys(theme.alias.color)).toHaveLength(24);
});

it('leaves the shared tokens as they are', () => {
  expect(globalTokens).not.toHaveProperty('fontFamily');
  expect(Object.keys(alias)).toEqual(['color', 'opacity']);
});

it('reads no theme before it is asked for', () => {
  // The themes used above are already built, so laziness can only be seen on a fresh copy of the
  // module.
  jest.isolateModules(() => {
    const read = jest.fn();
    for (const brand of Object.values(Brand)) {
      jest.doMock(`./data/brands/${brand}.json`, () => {
        read(brand);
        return jest.requireActual(`./data/brands/${brand}.json`);
      });
    }
    const { themeMap: fresh } = require('./themeMap');
    require('./VantileThemeProvider');
    expect(read).not.toHaveBeenCalled();

    // The JSON module is cached after one read, so only the identity proves that the theme is not
    // built twice.
    expect(fresh.tovalo).toBe(fresh.tovalo);
    expect(read.mock.calls).toEqual([['tovalo']]);
  });
});
