import { FilterList } from '@shop/filters/FilterList';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';

/** The add-on market is browsed by subcategory: one at a time, or all. */
export const SubcategoryList = () => {
  const subcategories = useStorefrontStore(({ availableSubcategories }) => availableSubcategories);
  const selected = useStorefrontStore(({ selectedSubcategory }) => selectedSubcategory);

  const select = (id: string) => {
    const { selectedCategory, setSelectedCategory } = useStorefrontStore.getState();
    const pressed = id === selected?.id ? undefined : subcategories.find((subcategory) => subcategory.id === id);
    if (selectedCategory) setSelectedCategory(selectedCategory, pressed);
  };

  return (
    <FilterList
      filters={subcategories.map(({ id, name }) => ({ type: id, option: id, title: name }))}
      selectedFilterIds={selected ? [{ typeId: selected.id, optionId: selected.id }] : []}
      onFilterSelect={select}
      showAdvancedFilter={false}
      useDirectFilters
    />
  );
};
