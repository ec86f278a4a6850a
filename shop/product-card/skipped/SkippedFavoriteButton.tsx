import type { ShoppableProductCardFragment } from '@graphql';
import type { StyleProp, ViewStyle } from 'react-native';
import { FavoriteButton } from '../FavoriteButton';
import { useFavoriteProduct } from '../useFavoriteProduct';
import { useIsFavorite } from '../useIsFavorite';

interface Props {
  product: ShoppableProductCardFragment['product'];
  style: StyleProp<ViewStyle>;
}

export const SkippedFavoriteButton = ({ product, style }: Props) => {
  const isFavorited = useIsFavorite(product);
  const favoriteProduct = useFavoriteProduct({ productId: product.id, isFavorite: !isFavorited });
  return <FavoriteButton isFavorited={isFavorited} onFavoritePress={favoriteProduct} style={style} />;
};
