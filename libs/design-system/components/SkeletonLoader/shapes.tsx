/*
 * Draws the placeholder shapes, each from a config function of its own. A shape passes its size,
 * width or text type to that function, has `useVantileStyles` make styles of the result and gives
 * them to `Base` after the caller's style. That order keeps size and corners fixed while margins
 * get through.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { TextSize } from '../Text/typography';
import { Base } from './Base';
import {
  bannerStylesConfig,
  circleStylesConfig,
  rectangleStylesConfig,
  type SkeletonSize,
  type SkeletonWidth,
  squareStylesConfig,
  textStylesConfig,
} from './SkeletonLoader.styles';

interface Props {
  size?: SkeletonSize;
  /** Adds margins and alignment; a shape's size, corners and colour are its own. */
  style?: StyleProp<ViewStyle>;
}

interface WideProps extends Props {
  width?: SkeletonWidth;
}

export const Square = ({ size = '16', style }: Props) => {
  // The list repeats the arguments of the config function; a new argument has to be added to it as
  // well.
  const styles = useVantileStyles(squareStylesConfig({ size }), [size]);
  return <Base style={[style, styles.shape]} />;
};

export const Circle = ({ size = '24', style }: Props) => {
  const styles = useVantileStyles(circleStylesConfig({ size }), [size]);
  return <Base style={[style, styles.shape]} />;
};

export const Rectangle = ({ size = '16', width = '100%', style }: WideProps) => {
  // Only the height follows from `size`, so the width is a second input and stands in the list
  // too.
  const styles = useVantileStyles(rectangleStylesConfig({ size, width }), [size, width]);
  return <Base style={[style, styles.shape]} />;
};

export const Banner = ({ size = '80', width = '100%', style }: WideProps) => {
  const styles = useVantileStyles(bannerStylesConfig({ size, width }), [size, width]);
  return <Base style={[style, styles.shape]} />;
};

/** One line of text. */
export const TextLine = ({
  type = 'body-md',
  width = '100%',
  style,
}: Omit<WideProps, 'size'> & { type?: TextSize }) => {
  // Here the text type takes the place of the size and sets the height.
  const styles = useVantileStyles(textStylesConfig({ type, width }), [type, width]);
  return <Base style={[style, styles.shape]} />;
};
