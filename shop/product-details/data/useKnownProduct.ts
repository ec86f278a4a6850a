import { useFragment } from '@apollo/client/react';
import { KnownProductFragmentFragmentDoc } from '@graphql';
import type { ShownProduct } from './ShownProduct';

/** What the cards of a product have brought already, so that its details need not open on an empty screen. */
export const useKnownProduct = (productId: string | undefined): ShownProduct | undefined => {
  const { data, complete } = useFragment({
    fragment: KnownProductFragmentFragmentDoc,
    fragmentName: 'KnownProductFragment',
    from: productId ? { __typename: 'ShoppableProduct', id: productId } : null,
  });
  return complete ? { ...data, isSubscribable: false } : undefined;
};
