import { Text } from '@libs/design-system';
import { useDetailsData } from '../data/DetailsDataProvider';

export const Headline = () => {
  const { productDetails } = useDetailsData();
  return productDetails ? <Text type="body-md-regular">{productDetails.product.headline}</Text> : null;
};
