import type { GetCartQuery } from '@graphql';
import { createRowKeeper } from '@libs/network/graphql/createRowKeeper';
import type { CartParams } from '@shop/navigation/StoreStackParamsList';
import { useLoadedCart } from '@shop/selection/useLoadedCart';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { type ReactNode, useState } from 'react';
import { ErrorLayout } from '../layout/ErrorLayout';
import { CartProductsContext, CartWeekContext } from './CartDataContext';
import type { EnrichedProductItem } from './EnrichedProductItem';
import { enrichProducts, enrichUpsellProducts } from './enrichProducts';
import { type CartWeek, findCartWeek } from './findCartWeek';

interface Props {
  data: GetCartQuery;
  params: CartParams;
  onRetry: () => unknown;
  children: ReactNode;
}

const createProductKeeper = () => createRowKeeper<EnrichedProductItem>(({ product }) => product.id);

const noWeek = new Error('No delivery or plan found');

/** Reads the box as the customer is changing it: the loaded cart only fills in while none of its week is held. */
export const CartDataProvider = ({ data, params, onRetry, children }: Props) => {
  const week = findCartWeek(data, params);
  // Without its products a full box would pass for an empty one.
  if (!week?.delivery.menu?.products) return <ErrorLayout error={week ? undefined : noWeek} onRetry={onRetry} />;
  return (
    <CartWeekContext value={week}>
      <ProductsProvider {...week}>{children}</ProductsProvider>
    </CartWeekContext>
  );
};

const ProductsProvider = ({ delivery, children }: Pick<CartWeek, 'delivery'> & { children: ReactNode }) => {
  const { cart, menu, week } = delivery;
  const selection = useMealSelection((state) => state.selection);
  const [keepRows] = useState(createProductKeeper);
  const [keepUpsellRows] = useState(createProductKeeper);

  useLoadedCart(week, cart);

  const products = {
    enrichedProductItems: keepRows(enrichProducts(menu?.products, selection)),
    upsellProducts: keepUpsellRows(enrichUpsellProducts(menu?.upsellProducts, selection)),
  };
  return <CartProductsContext value={products}>{children}</CartProductsContext>;
};
