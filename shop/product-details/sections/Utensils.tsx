import { speakForChildren, Text } from '@libs/design-system';
import { View } from 'react-native';
import { useDetailsData } from '../data/DetailsDataProvider';

export const Utensils = () => {
  const { productDetails } = useDetailsData();
  const names = productDetails?.product.utensils?.map(({ name }) => name).join(' • ');
  if (!names) return null;

  const spokenText = `Utensils: ${names}`;
  return (
    <View {...speakForChildren(spokenText)}>
      <Text accessible={false}>{names}</Text>
    </View>
  );
};
