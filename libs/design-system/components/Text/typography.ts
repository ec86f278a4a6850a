/*
 * Names the text types and maps them to font, size, line height and decoration. A type is a size
 * with an optional weight: `getTextSize` cuts the weight off for the two size tables, and
 * `getFontFamily` reads it.
 */
import type { TextStyle } from 'react-native';
import type { FontToken, NumberToken } from '../../theme/VantileTheme';

/**
 * Each size is two words with one hyphen, which `getTextSize` relies on.
 */
export type TextSize = `headline-${'xl' | 'lg' | 'md' | 'sm'}` | `body-${'xxl' | 'xl' | 'lg' | 'md' | 'sm' | 'xs'}`;

/** Headlines have one weight; a body text without a weight is regular. */
export type TextType = TextSize | `${TextSize}-${'regular' | 'bold'}`;

export type TextDecoration = 'none' | 'link' | 'strikethrough';

/**
 * A table, since the names don't match: `body-lg` is `bodyL` but `body-xl` is `bodyXl`.
 * `satisfies` makes a missing size a type error.
 */
export const FONT_SIZE = {
  'headline-xl': 'global.fontSize.headline.headlineXl',
  'headline-lg': 'global.fontSize.headline.headlineLg',
  'headline-md': 'global.fontSize.headline.headlineMd',
  'headline-sm': 'global.fontSize.headline.headlineSm',
  'body-xxl': 'global.fontSize.body.bodyXxl',
  'body-xl': 'global.fontSize.body.bodyXl',
  'body-lg': 'global.fontSize.body.bodyL',
  'body-md': 'global.fontSize.body.bodyM',
  'body-sm': 'global.fontSize.body.bodyS',
  'body-xs': 'global.fontSize.body.bodyXs',
} as const satisfies Record<TextSize, NumberToken>;

/**
 * Several sizes share a line height, so it doesn't follow from the font size.
 */
export const LINE_HEIGHT = {
  'headline-xl': 'global.lineHeight.lg1',
  'headline-lg': 'global.lineHeight.md3',
  'headline-md': 'global.lineHeight.md2',
  'headline-sm': 'global.lineHeight.md1',
  'body-xxl': 'global.lineHeight.md3',
  'body-xl': 'global.lineHeight.md3',
  'body-lg': 'global.lineHeight.md3',
  'body-md': 'global.lineHeight.md2',
  'body-sm': 'global.lineHeight.md1',
  'body-xs': 'global.lineHeight.sm',
} as const satisfies Record<TextSize, NumberToken>;

export const TEXT_DECORATION = {
  none: 'none',
  link: 'underline',
  strikethrough: 'line-through',
} as const satisfies Record<TextDecoration, TextStyle['textDecorationLine']>;

/**
 * Headlines are sorted out first, so `headline-lg-bold` gets the same font as `headline-lg`.
 */
export const getFontFamily = (type: TextType): FontToken => {
  if (type.startsWith('headline')) return 'global.fontFamily.headline';
  return type.endsWith('-bold') ? 'global.fontFamily.bodyBold' : 'global.fontFamily.bodyRegular';
};

/**
 * The limit of 2 drops a weight: `body-md-bold` becomes `body-md`, and `body-md` stays as it is.
 */
export const getTextSize = (type: TextType) => type.split('-', 2).join('-') as TextSize;
