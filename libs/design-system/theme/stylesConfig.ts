import type { ColorValue, ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { ColorToken, FontToken, NumberToken, SizeToken, VantileTheme } from './VantileTheme';

type AnyStyle = ViewStyle & TextStyle & Omit<ImageStyle, 'overflow'>;

type ColorLiteral = `#${string}` | `rgb${string}` | 'transparent';

/** No plain `string` for a colour, a number or a font: a misspelt token path is a type error then. */
type Leaf<Value> = ColorValue extends Value
  ? ColorToken | ColorLiteral
  : number extends Value
    ? (string extends Value ? Exclude<Value, string> | `${number}%` : Value) | NumberToken
    : Value;

type StyleProperties = {
  [Name in keyof AnyStyle]: Leaf<Exclude<AnyStyle[Name], undefined>> | ((theme: VantileTheme) => AnyStyle[Name]);
};

export interface StyleConfig extends Omit<StyleProperties, 'fontFamily' | 'shadowOffset' | 'textShadowOffset'> {
  fontFamily?: FontToken;
  shadowOffset?: SizeToken | { width: number | NumberToken; height: number | NumberToken };
  textShadowOffset?: SizeToken | { width: number | NumberToken; height: number | NumberToken };
}

/** Named styles whose values are token paths, plain values or functions of the theme. */
export type StylesConfig<Name extends string = string> = Record<Name, StyleConfig>;

/** Fits a view, a text and an image alike. */
export type VantileStyle = ViewStyle & TextStyle & ImageStyle;
export type VantileStyles<Name extends string = string> = Record<Name, VantileStyle>;

export const createStylesConfig = <Name extends string>(config: StylesConfig<Name>) => config;

/** The same, for configurations that depend on a component's properties: `(props) => createStylesConfigFor()({ … })`. */
export const createStylesConfigFor = () => createStylesConfig;
