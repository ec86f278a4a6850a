import { OptionalPart } from '@app/error-boundary/OptionalPart';
import type { ShoppableProductCardFragment } from '@graphql';
import { useVantileStyles } from '@libs/design-system';
import { AnalyticsProvider } from '@libs/observability/analytics/AnalyticsProvider';
import { memo } from 'react';
import { View } from 'react-native';
import { SOURCE, TOP_LAYER } from '../analytics/analyticsValues';
import { ProductCard } from '../product-card/ProductCard';
import type { CardAction } from '../product-card/ProductCardData';
import { stylesConfig } from './ProductListItem.styles';
import { useProductCardSizeVariants } from './useProductCardSizeVariants';

interface Props {
  product: ShoppableProductCardFragment;
  /** Where it stands in the list, from 1. */
  position: number;
  /** The first product after those that are in the box. */
  isAfterSelected?: boolean;
  /** False in a week that the customer skips. */
  isRunningWeek: boolean;
  /** Must stay the same while a list is scrolled: all cards redraw with a new one. */
  handleAction: (action: CardAction) => void;
}

const Item = ({ product, position, isAfterSelected = false, isRunningWeek, handleAction }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const size = useProductCardSizeVariants();
  const variant = isRunningWeek ? 'EDIT' : 'SKIPPED';
  const handleWithPosition = (action: CardAction) =>
    handleAction(action.type === 'CARD_CLICKED' ? { ...action, position } : action);

  return (
    <AnalyticsProvider
      parameters={{ recipe_position: position, ui_element: SOURCE.LIST, top_layer: TOP_LAYER.NO_POPUP }}
    >
      <View style={[styles[size], isAfterSelected && styles.afterSelected]}>
        <OptionalPart name="ProductListItem">
          <ProductCard data={{ variant, size, data: product, handleAction: handleWithPosition }} />
        </OptionalPart>
      </View>
    </AnalyticsProvider>
  );
};

/** One product of a listing. Takes no part in the drawing of its neighbours. */
export const ProductListItem = memo(Item);
