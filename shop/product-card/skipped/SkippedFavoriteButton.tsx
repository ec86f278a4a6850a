import type { ShoppableProductCardFragment } from '@graphql';
import type { StyleProp, ViewStyle } from 'react-native';
import { FavoriteButton } from '../FavoriteButton';
import { useFavoriteProduct } from '../useFavoriteProduct';

interface Props {
  product: ShoppableProductCardFragment['product'];
  style: StyleProp<ViewStyle>;
}

export const SkippedFavoriteButton = ({ product: { id: productId, userFavorite }, style }: Props) => {
  const isFavorited = userFavorite?.isFavorite ?? false;
  const favoriteProduct = useFavoriteProduct({ productId, isFavorite: !isFavorited });
  return <FavoriteButton isFavorited={isFavorited} onFavoritePress={favoriteProduct} style={style} />;
};
