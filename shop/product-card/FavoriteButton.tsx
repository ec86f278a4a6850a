import type { ShoppableProductCardFragment } from '@graphql';
import { IconButtonToggle } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { StyleProp, ViewStyle } from 'react-native';
import { useMealSelection } from '../selection/useMealSelection';
import { useFavoriteProduct, useIsFavorite } from './useFavoriteProduct';
import { useProductFavoriteTracking } from './useProductFavoriteTracking';

interface HeartProps {
  isFavorited: boolean;
  onFavoritePress: () => void;
  disabled?: boolean;
  style: StyleProp<ViewStyle>;
}

const FavoriteButton = ({ isFavorited, onFavoritePress, disabled, style }: HeartProps) => {
  const { translateRaw } = useT9n('store');
  return (
    <IconButtonToggle
      activeIcon="HeartFilled24"
      inactiveIcon="HeartOutline24"
      isActive={isFavorited}
      onToggle={onFavoritePress}
      // These keys hold the texts for the heart, whatever they are named after.
      altText={translateRaw(
        isFavorited
          ? 'store.meal_card.accessibility.favorite.state_unselected'
          : 'store.meal_card.accessibility.stepper.action_remove',
      )}
      shape="square"
      size="sm"
      disabled={disabled}
      style={style}
      testID="favorite-button"
    />
  );
};

interface Props {
  product: ShoppableProductCardFragment['product'];
  style: StyleProp<ViewStyle>;
}

/**
 * The heart of a card whose product can be added. It is disabled while the box is being saved; only it redraws for
 * that.
 */
export const EditFavoriteButton = ({ product, style }: Props) => {
  const isSaving = useMealSelection((state) => state.isSaving);
  const isFavorited = useIsFavorite(product);
  const { trackRecipeFavorite } = useProductFavoriteTracking({ recipeId: product.id });
  const favoriteProduct = useFavoriteProduct({ productId: product.id, isFavorite: !isFavorited });

  const toggle = () => {
    trackRecipeFavorite(!isFavorited);
    void favoriteProduct();
  };
  return <FavoriteButton isFavorited={isFavorited} onFavoritePress={toggle} disabled={isSaving} style={style} />;
};

/** The heart of a card in a skipped week, whose box is never saved. */
export const SkippedFavoriteButton = ({ product, style }: Props) => {
  const isFavorited = useIsFavorite(product);
  const favoriteProduct = useFavoriteProduct({ productId: product.id, isFavorite: !isFavorited });
  return <FavoriteButton isFavorited={isFavorited} onFavoritePress={favoriteProduct} style={style} />;
};
