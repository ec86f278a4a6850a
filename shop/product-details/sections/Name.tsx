import { Text } from '@libs/design-system';
import { useDetailsData } from '../data/DetailsDataProvider';
import { Suffixes } from './Suffixes';

export const Name = () => {
  const { productDetails } = useDetailsData();
  if (!productDetails) return null;
  return (
    <Text type="headline-lg">
      {productDetails.product.name} <Suffixes />
    </Text>
  );
};
