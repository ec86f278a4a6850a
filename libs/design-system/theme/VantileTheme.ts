import type { createComponentTokens } from './componentTokens';
import type sharedAliasTokens from './data/alias.json';
import type brandTokens from './data/brands/dunmoric.json';
import type globalTokens from './data/global.json';

export type GlobalTokens = typeof globalTokens;
export type SharedAliasTokens = typeof sharedAliasTokens;

/** The tokens that differ by brand. All brands have the same paths, so the file of one gives the type. */
export type BrandTokens = typeof brandTokens;

export interface VantileTheme {
  components: ReturnType<typeof createComponentTokens>;
  global: GlobalTokens & Pick<BrandTokens, 'fontFamily'>;
  alias: Omit<BrandTokens['alias'], 'color'> &
    Omit<SharedAliasTokens, 'color'> & { color: BrandTokens['alias']['color'] & SharedAliasTokens['color'] };
}

type PathTo<Value, Tokens, Prefix extends string = ''> = {
  [Key in keyof Tokens & string]:
    | (Tokens[Key] extends Value ? `${Prefix}${Key}` : never)
    | (Tokens[Key] extends object ? PathTo<Value, Tokens[Key], `${Prefix}${Key}.`> : never);
}[keyof Tokens & string];

/** Dotted paths from the theme's root, by the kind of their value. */
export type FontToken = `global.fontFamily.${keyof BrandTokens['fontFamily']}`;
export type ColorToken = Exclude<PathTo<string, VantileTheme>, FontToken>;
export type NumberToken = PathTo<number, VantileTheme>;
export type SizeToken = PathTo<{ width: number; height: number }, VantileTheme>;
