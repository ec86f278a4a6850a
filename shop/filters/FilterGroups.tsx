import { Drawer, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { FilterGroup } from './FilterGroup';
import { stylesConfig } from './FiltersModal.styles';
import { useFilterSelection } from './useFilterSelection';
import type { useFilterTracking } from './useFilterTracking';

interface Props {
  tracking: ReturnType<typeof useFilterTracking>;
}

export const FilterGroups = ({ tracking }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const filters = useStorefrontStore(({ availableFilters }) => availableFilters);
  const { selection, toggle } = useFilterSelection();

  const toggleOption = (type: string, option: string, wasSelected: boolean, index: number) => {
    const toggled = toggle(type, option);
    tracking.trackFilterClick(type, option, wasSelected ? 'unselect' : 'select', index + 1);
    tracking.trackLoadResults(toggled, 0, 'drawer');
  };

  return (
    <Drawer.ScrollView contentContainerStyle={styles.content}>
      <Text type="headline-md">{translateRaw('store.filtering.label')}</Text>
      {filters.map((filter) => (
        <FilterGroup
          key={filter.type}
          filter={filter}
          selection={selection}
          onToggle={(option, wasSelected, index) => toggleOption(filter.type, option, wasSelected, index)}
        />
      ))}
      <Text type="body-sm-regular">{translateRaw('store.filtering.allergens.meta-detail')}</Text>
    </Drawer.ScrollView>
  );
};
