import { ScreenState } from '@app/screen-state/ScreenState';
import type { ComponentProps } from 'react';
import { ProvisionalScreen } from '../navigation/ProvisionalScreen';
import { ProductListingError } from './ProductListingError';

interface Props extends Pick<ComponentProps<typeof ProductListingError>, 'onRetry'> {
  /** Else it still loads. */
  hasFailed?: boolean;
}

/** In place of a whole screen of products, until it is known for whom and for which week. */
export const ProvisionalListing = ({ hasFailed, onRetry }: Props) => (
  <ProvisionalScreen>
    {hasFailed ? <ProductListingError onRetry={onRetry} /> : <ScreenState isLoading />}
  </ProvisionalScreen>
);
