import { useApolloClient, useFragment } from '@apollo/client/react';
import { type ProductCardFragment, ProductCardFragmentFragmentDoc } from '@graphql';
import { useEffect } from 'react';

const card = { fragment: ProductCardFragmentFragmentDoc, fragmentName: 'ProductCardFragment' };

/** Lets a fixed product live in the cache as if a query had brought it, so that its heart follows the customer. */
export const useCachedProduct = (product: ProductCardFragment): ProductCardFragment => {
  const client = useApolloClient();
  useEffect(() => void client.writeFragment({ ...card, data: product }), [client, product]);
  const { data, complete } = useFragment({ ...card, from: { __typename: product.type, id: product.id } });
  return complete ? data : product;
};
