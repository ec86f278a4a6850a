import { StoreModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useCartPrice } from '@libs/network/data/cartPrice';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { useLocalizeParams } from '@libs/network/data/marketParams';
import { useCustomerBalance } from '@libs/network/data/payments/customerBalance';
import { isPriced } from '@shop/selection/gatewayBox';
import { configSelector } from '@shop/selection/selectors';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useCartProducts, useDataContext } from '../data/CartDataContext';
import { createPriceRequest, listPricedLines } from './createPriceRequest';
import { getPricingRows } from './rows/getPricingRows';

/** The customer's cash credit in cents. 0 where the host keeps it out of the cart, and while it isn't known. */
const useCashCredit = () => {
  const isEnabled = useFeatureIsEnabled(StoreModuleFeatureFlagKeys.CASH_CREDIT_IN_CART);
  const { data: customerUUID = '', isFetched: isCustomerFetched } = useCustomerInfo(
    {},
    { enabled: isEnabled, select: ({ uuid }) => uuid },
  );
  const canAsk = isEnabled && customerUUID !== '';
  const { data: balance, isFetched, refetch } = useCustomerBalance({ customerUUID }, { enabled: canAsk });
  return {
    cashCreditBalance: (isEnabled && balance?.amount) || 0,
    // Each return to the app asks again for one that failed. The prices stay meanwhile.
    isLoading: isEnabled && !(canAsk ? isFetched : isCustomerFetched),
    refetch: () => canAsk && void refetch(),
  };
};

const notRead = new Error('The box could not be read after it was saved');

/** The price of the box as it is now. Each box has a cache key of its own, so a late answer never shows for another. */
const usePricingData = () => {
  const { systemCountry: country, locale } = useLocalizeParams();
  const week = useDataContext();
  const { enrichedProductItems: items } = useCartProducts();
  const selection = useMealSelection((state) => state.selection);
  const request = createPriceRequest({ ...week, market: { country, locale }, selection, items });
  const canPrice = Boolean(selection && week.delivery?.deliveryOption);
  // A change has to be saved first: only the answer tells the new size of the box, and what its meals cost extra.
  const isSaved = useMealSelection(isPriced);
  const readAgain = useMealSelection((state) => (isPriced(state) ? undefined : state.readAgain));
  const canAsk = canPrice && isSaved;
  const { data: price, isLoading, error, refetch } = useCartPrice(request, { enabled: canAsk });
  const credit = useCashCredit();

  return {
    price,
    country,
    cashCreditBalance: credit.cashCreditBalance,
    isFutureWeek: request.isFutureWeek,
    addOnsQuantity: listPricedLines({ selection, items }, true).reduce((sum, { quantity }) => sum + quantity, 0),
    isFetching: isLoading || credit.isLoading || (canPrice && !isSaved && !readAgain),
    error: readAgain ? notRead : error,
    refetch: () => {
      readAgain?.();
      if (canAsk) void refetch();
      credit.refetch();
    },
  };
};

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
