/*
 * Draws the placeholder shapes and offers them as members of one component. Each shape reduces its
 * props to a width, a height and a corner token and hands them to `Shape`, which makes styles of
 * them and draws a `Base`. The root only wraps its children in `Shimmer`, so a shape can also be
 * used without it.
 */
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { createStylesConfigFor, type StyleConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { LINE_HEIGHT, type TextSize } from '../Text/typography';
import { Base } from './Base';
import { Shimmer } from './Shimmer';

/**
 * All three are required, so a new shape can't leave out its height or corners.
 */
type Box = Required<Pick<StyleConfig, 'width' | 'height' | 'borderRadius'>>;

const stylesConfig = (box: Box) => createStylesConfigFor()({ box });

const Shape = ({ style, width, height, borderRadius }: Box & { style?: StyleProp<ViewStyle> }) => {
  // The config is a new object on each render; the list names the values it is built from. A
  // further input to the box belongs in both places.
  const styles = useVantileStyles(stylesConfig({ width, height, borderRadius }), [width, height, borderRadius]);
  // The box comes last and wins over the caller's style: `{ height: 1, margin: 4 }` on a default
  // rectangle keeps the margin but stays 16 high.
  return <Base style={[style, styles.box]} />;
};

interface ShapeProps {
  /** A number as text. */
  size?: `${number}`;
  /** Adds margins and alignment; a shape's size, corners and colour are its own. */
  style?: StyleProp<ViewStyle>;
}

interface WideShapeProps extends ShapeProps {
  width?: number | `${number}%`;
}

/**
 * Matches the text exactly, and any size not named here gets the large corners: "64" does, and so
 * does "8".
 */
const getSquareRadius = (size: string) => {
  if (size === '16' || size === '24') return 'components.skeletonLoader.borderRadius.squareSm';
  return size === '32'
    ? 'components.skeletonLoader.borderRadius.squareMd'
    : 'components.skeletonLoader.borderRadius.squareLg';
};

const Square = ({ size = '16', style }: ShapeProps) => (
  <Shape style={style} width={Number(size)} height={Number(size)} borderRadius={getSquareRadius(size)} />
);

const Circle = ({ size = '24', style }: ShapeProps) => (
  <Shape
    style={style}
    width={Number(size)}
    height={Number(size)}
    borderRadius="components.skeletonLoader.borderRadius.circle"
  />
);

const Rectangle = ({ size = '16', width = '100%', style }: WideShapeProps) => (
  <Shape
    style={style}
    width={width}
    height={Number(size)}
    borderRadius="components.skeletonLoader.borderRadius.squareLg"
  />
);

const Banner = ({ size = '80', width = '100%', style }: WideShapeProps) => (
  <Shape style={style} width={width} height={Number(size)} borderRadius="components.skeletonLoader.borderRadius.none" />
);

/**
 * Size is left out because the text type decides the height: `headline-xl` gives 40.
 */
interface TextProps extends Omit<WideShapeProps, 'size'> {
  type?: TextSize;
}

/** One line of text. */
const Text = ({ type = 'body-md', width = '100%', style }: TextProps) => (
  <Shape
    style={style}
    width={width}
    height={LINE_HEIGHT[type]}
    borderRadius="components.skeletonLoader.borderRadius.squareLg"
  />
);

/**
 * The test id is taken out of the other props, so an explicit undefined gets the default too and
 * the spread can't overwrite it.
 */
const SkeletonLoaderRoot = ({
  testID = 'skeleton-loader',
  ...props
}: Pick<ViewProps, 'children' | 'style' | 'testID'>) => <Shimmer testID={testID} {...props} />;

/** Lets a band of light sweep over the placeholder shapes inside it. Outside a loader the shapes stand still. */
export const SkeletonLoader = Object.assign(SkeletonLoaderRoot, { Square, Circle, Rectangle, Banner, Text });
