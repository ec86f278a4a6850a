import type { GetCartQuery } from '@graphql';
import { createRowKeeper } from '@libs/network/graphql/createRowKeeper';
import type { CartParams } from '@shop/navigation/StoreStackParamsList';
import { useLoadedCart } from '@shop/selection/useCartSetup';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { type ReactNode, useState } from 'react';
import { ErrorLayout } from '../layout/CartScreen';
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

/** Gives the cart's components its week and its products, as the customer has them in the box right now. */
export const DataProvider = ({ data, params, onRetry, children }: Props) => {
  const week = findCartWeek(data, params);
  // Without the menu's products, a full box would look empty.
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

  // The rows show the box of the selection store. The cart from the answer fills that store only if it has none.
  useLoadedCart(week, cart);

  const products = {
    enrichedProductItems: keepRows(enrichProducts(menu?.products, selection)),
    upsellProducts: keepUpsellRows(enrichUpsellProducts(menu?.upsellProducts, selection)),
  };
  return <CartProductsContext value={products}>{children}</CartProductsContext>;
};
