import { useCategoryNavigationAnalytics } from '@shop/analytics/useCategoryNavigationAnalytics';
import { FilterList } from '@shop/filters/FilterList';
import { MARKET_CATEGORY } from '@shop/navigation/storeLinks';
import type { StoreSubcategory } from '@shop/storefront/StoreCategory';

interface Props {
  subcategories: StoreSubcategory[];
  /** The id of the chosen one. */
  subcategory?: string;
  /** Positions count from 1. */
  setSubcategory: (subcategory?: string, position?: number) => void;
}

/** The market's subcategories as chips. A second tap on the chosen one shows the whole market again. */
export const UpsellHeader = ({ subcategories, subcategory, setSubcategory }: Props) => {
  const { trackSubCategoryClick } = useCategoryNavigationAnalytics();

  const select = (id: string, index: number, wasSelected: boolean) => {
    const position = index + 1;
    if (wasSelected) setSubcategory();
    else setSubcategory(id, position);
    const itemCount = subcategories[index]?.itemCount ?? 0;
    trackSubCategoryClick(id, position, MARKET_CATEGORY, wasSelected ? 'deselect' : 'select', itemCount);
  };

  return (
    <FilterList
      filters={subcategories.map(({ id, name }) => ({ title: name, type: id, option: id }))}
      selectedFilterIds={subcategory ? [{ typeId: subcategory, optionId: subcategory }] : []}
      onFilterSelect={(_, id, index, wasSelected) => select(id, index, wasSelected)}
      showAdvancedFilter={false}
      shouldSortFiltersBySelectionOrder={false}
      scrollOnSelect
    />
  );
};
