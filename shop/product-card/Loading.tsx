import { assertNever } from '@app/typing/assertNever';
import { LoadingLargeCard } from './loading/LoadingLargeCard';
import { LoadingSmallCard } from './loading/LoadingSmallCard';
import type { ProductCardSize } from './ProductCardData';

/** Stands where a card will be. */
export const Loading = ({ size, animate = true }: { size: ProductCardSize; animate?: boolean }) => {
  switch (size) {
    case 'large':
      return <LoadingLargeCard animate={animate} />;
    case 'small':
      return <LoadingSmallCard animate={animate} />;
    default:
      return assertNever(size);
  }
};
