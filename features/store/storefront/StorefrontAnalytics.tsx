import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { AnalyticsWrapper } from '@shop/analytics/AnalyticsWrapper';
import { EMPTY_VALUES, SCREEN_NAME } from '@shop/analytics/analyticsValues';
import { DEFAULT_STORE_CATEGORY } from '@shop/navigation/storeLinks';
import { getCategoryPosition } from '@shop/product-listing/getCategoryPosition';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import type { PropsWithChildren } from 'react';

const defaultParams = { tribe: Tribe.ShoppingExperience, screenName: SCREEN_NAME.STORE };

/** Adds the open week, category and filters to every analytics event of the store. */
export const StorefrontAnalytics = ({ widgetSource, children }: PropsWithChildren<{ widgetSource?: string }>) => {
  const category = useStorefrontStore(({ selectedCategory }) => selectedCategory);
  const subcategory = useStorefrontStore(({ selectedSubcategory }) => selectedSubcategory);
  const filters = useStorefrontStore(({ selectedFilterIds }) => selectedFilterIds);
  const categories = useStorefrontStore(({ availableCategories }) => availableCategories);
  const week = useStorefrontStore(({ selectedWeekItem }) => selectedWeekItem);

  return (
    <AnalyticsWrapper
      defaultParams={defaultParams}
      parameters={{
        widget_selected_from: widgetSource || EMPTY_VALUES.NO_WIDGET,
        food_category_selected_from: category?.id ?? DEFAULT_STORE_CATEGORY,
        food_subcategory_selected_from: subcategory?.id ?? EMPTY_VALUES.NO_SUBCATEGORY,
        filters_selected_from: filters.length > 0 ? filters.map(({ optionId }) => optionId) : EMPTY_VALUES.NO_FILTERS,
        position_of_category: getCategoryPosition(category, categories) ?? 1,
        delivery_state: week?.deliveryState,
        week_editable: week?.isEditable ? 'editable' : 'non-editable',
      }}
    >
      {children}
    </AnalyticsWrapper>
  );
};
