import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { configSelector } from '@shop/selection/selectors';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useCartProducts } from '../data/CartDataContext';
import { getPricingRows } from './rows/getPricingRows';
import { usePricingData } from './usePricingData';

/** The rows of the order summary, and the state of the price request that they come from. */
export const usePricingRows = () => {
  const { price, isFetching, error, refetch, ...order } = usePricingData();
  const { enrichedProductItems: items } = useCartProducts();
  const config = useMealSelection(configSelector);
  const formatCurrency = useFormatCurrency();
  const rows = price && getPricingRows({ ...order, price, config, items, formatCurrency });
  return {
    rows,
    cashCreditBalance: order.cashCreditBalance,
    isFutureWeek: order.isFutureWeek,
    isFetching,
    error,
    refetch,
  };
};
