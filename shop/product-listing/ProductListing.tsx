import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import type { ReactElement } from 'react';
import { FlatList, type ViewStyle } from 'react-native';
import type { CardAction } from '../product-card/ProductCardData';
import type { CartState } from '../selection/useCartSetup';
import { listWindow } from './listWindow';
import { ProductListItem } from './ProductListItem';
import { ProductListingEmpty } from './ProductListingEmpty';
import { ProductListingError } from './ProductListingError';
import { ProductListingLoading } from './ProductListingLoading';
import { useListingWithBox } from './useListingWithBox';
import type { ListingParams } from './useProductListing';

const stylesConfig = createStylesConfig({
  content: { flexGrow: 1, paddingTop: 'global.spacing.sm2' },
});

interface Props {
  listingParams: ListingParams;
  /** The week's box, whose products come first. */
  cartState?: CartState;
  isRunningWeek: boolean;
  handleAction: (action: CardAction) => void;
  ListHeaderComponent?: ReactElement;
  contentContainerStyle?: ViewStyle;
}

/** A whole list of product cards, with what stands in its place while it loads, fails or is empty. */
export const ProductListing = ({
  listingParams,
  cartState,
  isRunningWeek,
  handleAction,
  ListHeaderComponent,
  contentContainerStyle,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const listing = useListingWithBox(listingParams, cartState);
  if (listing.status === 'loading') return <ProductListingLoading />;
  if (listing.status === 'error') return <ProductListingError onRetry={listing.retry} />;

  return (
    <FlatList
      {...listWindow}
      data={listing.items}
      keyExtractor={({ id }) => `product-${id}`}
      renderItem={({ item, index }) => (
        <ProductListItem
          product={item}
          position={index + 1}
          isAfterSelected={index > 0 && index === listing.preselectedItemsCount}
          isRunningWeek={isRunningWeek}
          handleAction={handleAction}
        />
      )}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      ListEmptyComponent={ProductListingEmpty}
      ListHeaderComponent={ListHeaderComponent}
    />
  );
};
