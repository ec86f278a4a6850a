import { useFragment } from '@apollo/client/react';
import { type ProductCardFragment, ProductFavoriteFragmentFragmentDoc } from '@graphql';

type Product = Pick<ProductCardFragment, 'id' | 'userFavorite'>;

/** Whether the customer likes a product: as last marked on any screen, else as it was loaded. */
export const useIsFavorite = (product: Product | undefined): boolean => {
  const { data, complete } = useFragment({
    fragment: ProductFavoriteFragmentFragmentDoc,
    from: product ? { __typename: 'ProductFavorite', productId: product.id } : null,
  });
  return (complete ? data.isFavorite : product?.userFavorite?.isFavorite) ?? false;
};
