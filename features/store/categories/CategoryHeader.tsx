import { createStylesConfig, Link, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { totalMealKitItemsSelector } from '@shop/selection/selectors';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { View } from 'react-native';
import { useDeselectMealsAnalytics } from './useDeselectMealsAnalytics';

const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 'global.spacing.sm2',
    paddingHorizontal: 'global.spacing.sm2',
    paddingBottom: 'global.spacing.sm2',
  },
});

/** The name of the open category, and a way to empty the box of its meals. */
export const CategoryHeader = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const trackDeselectMeals = useDeselectMealsAnalytics();
  const title = useStorefrontStore(({ selectedCategory }) => selectedCategory?.name);
  const isSkipped = useStorefrontStore(({ selectedWeekItem }) => selectedWeekItem?.isSkipped ?? false);
  const hasMeals = useMealSelection((store) => totalMealKitItemsSelector(store) > 0);
  const onDeselectAllMeals = useMealSelection((store) => store.onDeselectAllMeals);
  if (title === undefined) return null;

  const deselect = () => {
    onDeselectAllMeals();
    void trackDeselectMeals();
  };

  return (
    <View style={styles.row}>
      <Text type="headline-md" testID="category-header-title">
        {title}
      </Text>
      {hasMeals && !isSkipped && (
        <Link type="body-md-bold" onPress={deselect} testID="category-header-deselect">
          {translateRaw('Deselect Meals')}
        </Link>
      )}
    </View>
  );
};
