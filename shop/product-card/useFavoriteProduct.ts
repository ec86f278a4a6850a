import { useApolloClient, useFragment } from '@apollo/client/react';
import { useToast } from '@app/toast/toastStore';
import {
  FavoriteProductDocument,
  type FavoriteProductInput,
  type ProductCardFragment,
  ProductFavoriteFragmentFragmentDoc,
} from '@graphql';

type Product = Pick<ProductCardFragment, 'id' | 'userFavorite'>;

/** Whether the customer likes a product: as last marked on any screen, else as it was loaded. */
export const useIsFavorite = (product: Product | undefined): boolean => {
  const { data, complete } = useFragment({
    fragment: ProductFavoriteFragmentFragmentDoc,
    from: product ? { __typename: 'ProductFavorite', productId: product.id } : null,
  });
  return (complete ? data.isFavorite : product?.userFavorite?.isFavorite) ?? false;
};

/**
 * Marks a product as a favourite, or takes the mark away. All screens show it at once, and show it undone if that
 * fails.
 */
export const useFavoriteProduct = ({ productId, isFavorite }: FavoriteProductInput) => {
  const client = useApolloClient();
  const { showToast } = useToast();

  return async () => {
    const favorite = { productId, isFavorite };
    try {
      await client.mutate({
        mutation: FavoriteProductDocument,
        variables: { favorite },
        optimisticResponse: { favoriteProduct: { __typename: 'ProductFavorite', ...favorite } },
      });
    } catch (error) {
      showToast({
        id: 'favorite-product-error',
        title: 'Unable to favorite product at this time',
        variant: 'error',
      });
      console.error('[ProductCard] A favourite was not saved:', error);
    }
  };
};
