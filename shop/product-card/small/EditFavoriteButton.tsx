import type { StyleProp, ViewStyle } from 'react-native';
import { useMealSelection } from '../../selection/useMealSelection';
import { FavoriteButton } from '../FavoriteButton';
import { useFavoriteProduct } from '../useFavoriteProduct';
import { useProductFavoriteTracking } from '../useProductFavoriteTracking';

interface Props {
  recipeId: string;
  isFavorited: boolean;
  style: StyleProp<ViewStyle>;
}

/** The heart of a card that can be put into the box. It waits while the box is saved, and alone follows that. */
export const EditFavoriteButton = ({ recipeId, isFavorited, style }: Props) => {
  const isSaving = useMealSelection((state) => state.isSaving);
  const { trackRecipeFavorite } = useProductFavoriteTracking({ recipeId });
  const favoriteProduct = useFavoriteProduct({ productId: recipeId, isFavorite: !isFavorited });

  const toggle = () => {
    trackRecipeFavorite(!isFavorited);
    void favoriteProduct();
  };
  return <FavoriteButton isFavorited={isFavorited} onFavoritePress={toggle} disabled={isSaving} style={style} />;
};
