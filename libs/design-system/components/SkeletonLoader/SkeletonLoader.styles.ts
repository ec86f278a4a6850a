/*
 * Builds the style configs for the placeholder shapes and for two layers that fill their parent.
 * The shape functions turn a size given as text, or a text type, into numeric measures and pair
 * them with a corner token. Each returns a single `shape` entry, so callers read the result in the
 * same way whichever shape they draw.
 */
import { createStylesConfig, createStylesConfigFor } from '../../theme/stylesConfig';
import { LINE_HEIGHT, type TextSize } from '../Text/typography';

/** A number, or a share of the width such as "70%". */
export type SkeletonWidth = number | `${number}%`;
/** A number as text. */
export type SkeletonSize = `${number}`;

/**
 * Pinned to all four edges, a layer takes the size of its parent and needs no width or height.
 */
const filling = {
  position: 'absolute',
  top: 'global.spacing.none',
  left: 'global.spacing.none',
  right: 'global.spacing.none',
  bottom: 'global.spacing.none',
} as const;

export const stylesConfig = createStylesConfig({
  base: { backgroundColor: 'components.skeletonLoader.color.base' },
  gradientContainer: { flexDirection: 'row', ...filling },
  gradient: filling,
});

/**
 * Sizes are compared as text: "16" and "24" give squareSm, "32" gives squareMd, and all others,
 * "64" but also "8", fall through to squareLg.
 */
const getSquareRadius = (size: SkeletonSize) => {
  if (size === '16' || size === '24') return 'components.skeletonLoader.borderRadius.squareSm';
  return size === '32'
    ? 'components.skeletonLoader.borderRadius.squareMd'
    : 'components.skeletonLoader.borderRadius.squareLg';
};

export const squareStylesConfig = ({ size }: { size: SkeletonSize }) =>
  createStylesConfigFor()({
    shape: { width: Number(size), height: Number(size), borderRadius: getSquareRadius(size) },
  });

export const circleStylesConfig = ({ size }: { size: SkeletonSize }) =>
  createStylesConfigFor()({
    shape: {
      width: Number(size),
      height: Number(size),
      borderRadius: 'components.skeletonLoader.borderRadius.circle',
    },
  });

export const rectangleStylesConfig = ({ size, width }: { size: SkeletonSize; width: SkeletonWidth }) =>
  createStylesConfigFor()({
    shape: { width, height: Number(size), borderRadius: 'components.skeletonLoader.borderRadius.squareLg' },
  });

export const bannerStylesConfig = ({ size, width }: { size: SkeletonSize; width: SkeletonWidth }) =>
  createStylesConfigFor()({
    shape: { width, height: Number(size), borderRadius: 'components.skeletonLoader.borderRadius.none' },
  });

/**
 * The height is looked up by text type, so there is no size to pass here.
 */
export const textStylesConfig = ({ type, width }: { type: TextSize; width: SkeletonWidth }) =>
  createStylesConfigFor()({
    shape: { width, height: LINE_HEIGHT[type], borderRadius: 'components.skeletonLoader.borderRadius.squareLg' },
  });
