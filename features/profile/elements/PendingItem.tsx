import { SkeletonLoader, useFontScale } from '@libs/design-system';

const LINE = 24;
const PADDING = 24;

/** Keeps a row's place until it is known whether the customer has it: nothing moves away under a finger. */
export const PendingItem = () => (
  <SkeletonLoader>
    <SkeletonLoader.Rectangle size={`${LINE * useFontScale() + PADDING}`} />
  </SkeletonLoader>
);
