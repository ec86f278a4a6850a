import { Brand } from './Brand';
import { createComponentTokens } from './componentTokens';
import type { BrandTokens, GlobalTokens, SharedAliasTokens, VantileTheme } from './VantileTheme';

const readBrandTokens: Record<Brand, () => BrandTokens> = {
  [Brand.dunmoric]: () => require('./data/brands/dunmoric.json'),
  [Brand.simbrel]: () => require('./data/brands/simbrel.json'),
  [Brand.korvane]: () => require('./data/brands/korvane.json'),
  [Brand.korvaneform]: () => require('./data/brands/korvaneform.json'),
  [Brand.brannoc]: () => require('./data/brands/brannoc.json'),
  [Brand.pellatra]: () => require('./data/brands/pellatra.json'),
  [Brand.tovalo]: () => require('./data/brands/tovalo.json'),
  [Brand.wendrillo]: () => require('./data/brands/wendrillo.json'),
  [Brand.ambrivo]: () => require('./data/brands/ambrivo.json'),
  [Brand.vantile]: () => require('./data/brands/vantile.json'),
};

const buildTheme = ({ alias, fontFamily }: BrandTokens): VantileTheme => {
  const globalTokens: GlobalTokens = require('./data/global.json');
  const sharedAliasTokens: SharedAliasTokens = require('./data/alias.json');

  return {
    components: createComponentTokens(alias),
    global: { ...globalTokens, fontFamily },
    // The brand's colour groups and the shared ones have different names: nothing below them needs merging.
    alias: { ...alias, ...sharedAliasTokens, color: { ...alias.color, ...sharedAliasTokens.color } },
  };
};

/** Each theme is built when it is first read: an app runs as one brand and never pays for the others. */
export const themeMap = {} as Record<Brand, VantileTheme>;

for (const brand of Object.values(Brand)) {
  Object.defineProperty(themeMap, brand, {
    configurable: true,
    enumerable: true,
    get: () => {
      const value = buildTheme(readBrandTokens[brand]());
      Object.defineProperty(themeMap, brand, { value });
      return value;
    },
  });
}
