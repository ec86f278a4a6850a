import { Icon, type IconName, speakForChildren, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import type { EnrichedProductItem } from '../data/EnrichedProductItem';
import { getAverageNutrition } from './getAverageNutrition';
import { stylesConfig } from './ProductsList.styles';

interface Props {
  items: EnrichedProductItem[];
}

/** Average calories and protein of the chosen meals. */
export const AverageNutritionInfo = ({ items }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const { averageCalories, averageCarbs, averageProtein } = getAverageNutrition(items);
  if (averageCalories + averageCarbs + averageProtein === 0) return null;

  return (
    <View style={styles.nutrition} testID="average-nutrition-info">
      <Text testID="title">{translateRaw('cart.revamp.meal-average-info.text')}</Text>
      {averageCalories > 0 && (
        <NutritionItem
          testID="calorie"
          icon="FlameOutline16"
          text={translateRaw('cart.revamp.meal-average-info.calorie', { amount: averageCalories })}
        />
      )}
      {averageProtein > 0 && (
        <NutritionItem
          testID="protein"
          icon="MuscleSparkleFilled16"
          text={translateRaw('cart.revamp.meal-average-info.protein', { amount: averageProtein })}
        />
      )}
    </View>
  );
};

const NutritionItem = ({ text, icon, testID }: { text: string; icon: IconName; testID: string }) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.nutritionItem} testID={testID} {...speakForChildren(text)}>
      <Icon icon={icon} color="alias.color.elevation.foreground.subtle" accessible={false} testID={`${testID}-icon`} />
      <Text type="body-md-bold" style={styles.nutritionText} accessible={false} testID={`${testID}-text`}>
        {text}
      </Text>
    </View>
  );
};
