/*
 * Lists the utensils of the loaded product on one line, such as "Pan • Whisk". The section's
 * headline is added for screen readers only.
 */
import { speakForChildren, Text } from '@libs/design-system';
import { View } from 'react-native';
import { useData } from '../data/DataProvider';
import { useSectionHeadlines } from './SectionAccordion';

export const Utensils = () => {
  const { productDetails } = useData();
  const headlines = useSectionHeadlines();
  const names = productDetails?.product.utensils?.map(({ name }) => name).join(' • ');
  // Covers a missing product or list, which gives undefined, and an empty list, which gives an
  // empty string.
  if (!names) return null;

  return (
    <View {...speakForChildren(`${headlines.utensils}: ${names}`)}>
      <Text accessible={false}>{names}</Text>
    </View>
  );
};
