/*
 * Shows the headline of the loaded product, and nothing as long as there is no product.
 */
import { Text } from '@libs/design-system';
import { useData } from '../data/DataProvider';

export const Headline = () => {
  const { productDetails } = useData();
  return productDetails ? <Text type="body-md-regular">{productDetails.product.headline}</Text> : null;
};
