import { Brand } from './Brand';
import { createComponentTokens } from './componentTokens';
import type { BrandTokens, GlobalTokens, SharedAliasTokens, VantileTheme } from './VantileTheme';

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

const once = (load: () => BrandTokens) => {
  let theme: VantileTheme | undefined;
  return () => {
    theme ??= buildTheme(load());
    return theme;
  };
};

/** Each theme is read and built when it is first asked for: an app runs as one brand and never pays for the others. */
export const themeMap: Record<Brand, () => VantileTheme> = {
  [Brand.dunmoric]: once(() => require('./data/brands/dunmoric.json')),
  [Brand.simbrel]: once(() => require('./data/brands/simbrel.json')),
  [Brand.korvane]: once(() => require('./data/brands/korvane.json')),
  [Brand.korvaneform]: once(() => require('./data/brands/korvaneform.json')),
  [Brand.brannoc]: once(() => require('./data/brands/brannoc.json')),
  [Brand.pellatra]: once(() => require('./data/brands/pellatra.json')),
  [Brand.tovalo]: once(() => require('./data/brands/tovalo.json')),
  [Brand.wendrillo]: once(() => require('./data/brands/wendrillo.json')),
  [Brand.ambrivo]: once(() => require('./data/brands/ambrivo.json')),
  [Brand.vantile]: once(() => require('./data/brands/vantile.json')),
};
