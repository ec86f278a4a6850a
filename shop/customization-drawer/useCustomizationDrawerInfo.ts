import { getProductDetailsData } from '../product-details/data/getProductDetailsData';
import { useProductDetailsRepository } from '../product-details/data/useProductDetailsRepository';
import { getProductSelectionPrice } from '../selection/getProductSelectionPrice';

/** The product that is being customised, with the customer's choice and what that costs. */
export const useCustomizationDrawerInfo = (customizationId: string, deliveryId: string) => {
  const { productData, prices, lines, ...repository } = useProductDetailsRepository(customizationId, deliveryId, true);
  const { selectedCustomization, selectedPairing } = repository;

  return {
    ...repository,
    productDetails: getProductDetailsData(productData, customizationId, selectedCustomization),
    productSelectionPriceInfo: getProductSelectionPrice(selectedCustomization, selectedPairing, false, prices, lines),
  };
};

export type CustomizationDrawerInfo = ReturnType<typeof useCustomizationDrawerInfo>;
