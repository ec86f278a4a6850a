import { speakForChildren, Text } from '@libs/design-system';
import { View } from 'react-native';
import { useData } from '../data/DataProvider';

export const Utensils = () => {
  const { productDetails } = useData();
  const names = productDetails?.product.utensils?.map(({ name }) => name).join(' • ');
  if (!names) return null;

  const spokenText = `Utensils: ${names}`;
  return (
    <View {...speakForChildren(spokenText, spokenText)}>
      <Text accessible={false}>{names}</Text>
    </View>
  );
};
