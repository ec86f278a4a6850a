import { MARKET_CATEGORY } from '../navigation/storeLinks';
import { useStorefrontStore } from '../storefront/useStorefrontStore';

/** Whether the week has add-ons to offer before the customer is done. */
export const useIsUpsellingEnabled = (): boolean =>
  useStorefrontStore(({ availableCategories }) =>
    availableCategories.some(
      ({ id, unfilteredItemCount = 0 }) => id.toLowerCase() === MARKET_CATEGORY && unfilteredItemCount > 0,
    ),
  );
