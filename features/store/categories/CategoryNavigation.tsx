import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { TabGroup } from '@libs/design-system';
import { useCategoryNavigationAnalytics } from '@shop/analytics/useCategoryNavigationAnalytics';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { getActiveTabIndex, getCategoryTabs, getShownCategories } from './getCategoryTabs';
import { useLoadCategories } from './useLoadCategories';

/** The tabs by which a week's menu is browsed. */
export const CategoryNavigation = () => {
  const areCounted = useLoadCategories();
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const categories = useStorefrontStore(({ availableCategories }) => availableCategories);
  const chosen = useStorefrontStore(({ selectedFilterIds }) => selectedFilterIds);
  const selectedId = useStorefrontStore(({ selectedCategory }) => selectedCategory?.id);
  const { trackParentCategoryClick } = useCategoryNavigationAnalytics();
  if (categories.length === 0) return null;

  const shown = getShownCategories(categories, chosen, brand);
  const select = (index: number) => {
    const category = shown[index];
    if (!category) return;
    useStorefrontStore.getState().setSelectedCategory(category);
    trackParentCategoryClick(category, index + 1);
  };

  return (
    <TabGroup
      scrollable
      tabs={getCategoryTabs(shown, areCounted ? chosen : [])}
      activeTabIndex={getActiveTabIndex(shown, selectedId)}
      onTabIndexChange={select}
    />
  );
};
