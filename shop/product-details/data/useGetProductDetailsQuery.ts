import { useQuery } from '@apollo/client/react';
import { GetProductDetailsDocument, type GetProductDetailsQueryVariables } from '@graphql';
import { productDetails } from '@graphql/fixtures/productDetails';

interface Options {
  variables: GetProductDetailsQueryVariables;
  skip?: boolean;
}

const getFixedProduct = () => productDetails.customer?.plans?.[0]?.items?.[0]?.selectedDelivery?.edges[0]?.node?.menu;

/** A product by its own id, whether or not a week's menu offers it. */
export const useGetProductDetailsQuery = (options: Options, isFixed = false) => {
  const { data, loading, error } = useQuery(GetProductDetailsDocument, options);
  if (isFixed && !options.skip) {
    return { data: { ...productDetails, product: getFixedProduct()?.product }, loading: false, error: undefined };
  }
  return { data, loading, error };
};
