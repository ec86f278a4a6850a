import type { ColorValue } from 'react-native';
import { createStylesConfigFor, type StylesConfig } from '../../theme/stylesConfig';
import type { ColorToken } from '../../theme/VantileTheme';
import {
  FONT_SIZE,
  getFontFamily,
  getTextSize,
  LINE_HEIGHT,
  TEXT_DECORATION,
  type TextDecoration,
  type TextType,
} from './typography';

interface Props {
  /** A token path or a colour. */
  color: ColorValue;
  type: TextType;
  decoration: TextDecoration;
}

const createConfig = ({ color, type, decoration }: Props) =>
  createStylesConfigFor()({
    text: {
      color: color as ColorToken,
      fontFamily: getFontFamily(type),
      fontSize: FONT_SIZE[getTextSize(type)],
      lineHeight: LINE_HEIGHT[getTextSize(type)],
      textDecorationLine: TEXT_DECORATION[decoration],
    },
  });

const configs = new Map<string, StylesConfig<'text'>>();

/** A screen has hundreds of texts in a handful of looks: equal looks share one configuration and so one result. */
export const stylesConfig = (props: Props) => {
  // A platform colour is an object, which can't be part of the key.
  if (typeof props.color !== 'string') return createConfig(props);

  const key = `${props.type} ${props.decoration} ${props.color}`;
  let config = configs.get(key);
  if (!config) {
    config = createConfig(props);
    configs.set(key, config);
  }
  return config;
};
