import { Text } from '@libs/design-system';
import { useData } from '../data/DataProvider';
import { Suffixes } from './Suffixes';

export const Name = () => {
  const { productDetails } = useData();
  if (!productDetails) return null;
  return (
    <Text type="headline-lg">
      {productDetails.product.name} <Suffixes />
    </Text>
  );
};
