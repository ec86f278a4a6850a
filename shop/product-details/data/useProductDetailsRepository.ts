import { PlanType } from '@graphql';
import { useFavoriteProduct } from '../../product-card/useFavoriteProduct';
import { useIsFavorite } from '../../product-card/useIsFavorite';
import { useGetShoppableProductDetailsQuery } from './useGetShoppableProductDetailsQuery';
import { useKnownProduct } from './useKnownProduct';
import { useProductDetailsSelection } from './useProductDetailsSelection';

/** A product of the week's menu with the customer's choice of variation and add-ons. */
export const useProductDetailsRepository = (shoppableProductId: string, selectedWeek: string, isAnchored: boolean) => {
  const { data, loading, error } = useGetShoppableProductDetailsQuery({
    // The gateway knows ready-to-eat plans by this type too.
    variables: { shoppableProductId, selectedWeek, type: PlanType.Mealkit },
    skip: !shoppableProductId,
  });
  const plan = data?.customer?.plans?.[0];
  const productData = plan?.items?.[0]?.selectedDelivery?.edges[0]?.node?.menu?.product ?? undefined;
  // A product that is on screen stays there while it is asked for again, also when that fails.
  const state = getState({ hasProduct: Boolean(productData), loading, hasFailed: Boolean(error) });
  const knownProduct = useKnownProduct(state === 'loading' ? shoppableProductId : undefined);
  const product = (productData ?? knownProduct)?.product;
  const isFavorited = useIsFavorite(product);
  const favoriteProduct = useFavoriteProduct({ productId: product?.id ?? '', isFavorite: !isFavorited });
  const selection = useProductDetailsSelection(shoppableProductId, productData, isAnchored);

  return {
    ...selection,
    state,
    productData,
    /** What the cards have brought of it, while the rest is loading. */
    knownProduct,
    subscriptionId: plan?.context?.subscriptionId,
    customerId: data?.customer?.id,
    isFavorited,
    favoriteProduct,
  };
};

const getState = ({
  hasProduct,
  loading,
  hasFailed,
}: {
  hasProduct: boolean;
  loading: boolean;
  hasFailed: boolean;
}) => {
  if (hasProduct) return 'success';
  if (loading) return 'loading';
  return hasFailed ? 'error' : 'success';
};
