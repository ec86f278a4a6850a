import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';

interface ParentCategory {
  id: string;
  itemCount: number;
}

/** The events of browsing by category and subcategory. */
export const useCategoryNavigationAnalytics = () => {
  const { data } = useAnalyticsContext();
  const trackEvent = useTrackEvent();
  const getLabel = (...parts: unknown[]) => [data.parameters?.qvWeek ?? '', ...parts].join('|');

  return {
    trackParentCategoryClick: ({ id, itemCount }: ParentCategory, position: number) =>
      trackEvent(
        {
          eventName: 'SelectMeals_ParentCategoryClick',
          eventCategory: 'BrowseCategory',
          eventAction: 'clickParentCategory',
          eventLabel: getLabel(id, position),
        },
        { parent_category: id, position, number_of_available_items_in_parent_category: itemCount },
      ),
    trackSubCategoryClick: (
      subcategory: string,
      position: number,
      category: string,
      action: 'select' | 'deselect',
      itemCount: number,
    ) =>
      trackEvent(
        {
          eventName: 'SelectMeals_SubCategoryClick',
          eventCategory: 'BrowseCategory',
          eventAction: 'clickSubCategory',
          eventLabel: getLabel(category, subcategory, position),
        },
        {
          browse_category: category,
          browse_subcategory: subcategory,
          free_category: '',
          position,
          parent_position: '',
          number_of_available_items_in_sub_category: itemCount,
          action,
        },
      ),
  };
};
