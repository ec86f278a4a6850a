import { useApolloClient } from '@apollo/client/react';
import { useToast } from '@app/toast/toastStore';
import { FavoriteProductDocument, type FavoriteProductInput } from '@graphql';

/** Marks a product as a favourite, or no longer. Every screen that shows it follows at once, and back if it fails. */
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
