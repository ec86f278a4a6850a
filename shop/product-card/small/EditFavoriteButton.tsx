import type { ShoppableProductCardFragment } from '@graphql';
import type { StyleProp, ViewStyle } from 'react-native';
import { useMealSelection } from '../../selection/useMealSelection';
import { FavoriteButton } from '../FavoriteButton';
import { useFavoriteProduct } from '../useFavoriteProduct';
import { useIsFavorite } from '../useIsFavorite';
import { useProductFavoriteTracking } from '../useProductFavoriteTracking';

interface Props {
  product: ShoppableProductCardFragment['product'];
  style: StyleProp<ViewStyle>;
}

/** The heart of a card that can be put into the box. It waits while the box is saved, and alone follows that. */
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
