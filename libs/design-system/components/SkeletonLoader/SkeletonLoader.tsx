import { Shimmer } from './Shimmer';
import type { ShimmerProps } from './ShimmerProps';
import { Banner, Circle, Rectangle, Square, TextLine } from './shapes';

const SkeletonLoaderRoot = ({ testID = 'skeleton-loader', ...props }: ShimmerProps) => (
  <Shimmer testID={testID} {...props} />
);

/** Lets a band of light sweep over the placeholder shapes inside it. Outside a loader the shapes stand still. */
export const SkeletonLoader = Object.assign(SkeletonLoaderRoot, { Square, Circle, Rectangle, Banner, Text: TextLine });
