import { createStylesConfig, Link, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { totalMealKitItemsSelector } from '@shop/selection/selectors';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { View } from 'react-native';

/** Reports that a customer emptied the box of its meals. */
const useDeselectMealsAnalytics = () => {
  const { data } = useAnalyticsContext();
  const trackEvent = useTrackEvent();

  return () => {
    const { customer_id, qvWeek, plan_id, subscriptionId } = data.parameters ?? {};
    const context = { customer_id, qvWeek, plan_id, subscriptionId };
    if (Object.values(context).some((value) => !value)) {
      console.warn('Missing required analytics context values for useDeselectMealsAnalytics:', context);
      return;
    }
    const screenName = data.defaultParams?.screenName ?? '';
    trackEvent(
      {
        eventName: 'ShoppingActions_ClearSelections',
        eventCategory: 'Deselect',
        eventAction: 'ClearSelections',
        eventLabel: String(qvWeek),
        screenName,
        tribe: Tribe.ShoppingExperience,
      },
      { ...context, screen: screenName },
    );
  };
};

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
  const isRenewing = useMealSelection((store) => store.isRenewing); // By a cart below the store.
  const onDeselectAllMeals = useMealSelection((store) => store.onDeselectAllMeals);
  if (title === undefined) return null;

  const deselect = () => {
    onDeselectAllMeals();
    trackDeselectMeals();
  };

  return (
    <View style={styles.row}>
      <Text type="headline-md" testID="category-header-title">
        {title}
      </Text>
      {hasMeals && !isSkipped && (
        <Link type="body-md-bold" disabled={isRenewing} onPress={deselect} testID="category-header-deselect">
          {translateRaw('Deselect Meals')}
        </Link>
      )}
    </View>
  );
};
