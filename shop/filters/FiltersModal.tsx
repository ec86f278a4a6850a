import { DEFAULT_STORE_CATEGORY } from '@app/links/storeLinks';
import { Button, Drawer, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { View } from 'react-native';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { FilterGroup } from './FilterGroup';
import { stylesConfig } from './FiltersModal.styles';
import { useFilterSelection } from './useFilterSelection';
import { useFiltersModal } from './useFiltersModal';
import { useFilterTracking } from './useFilterTracking';

const GAP_ABOVE_FOOTER = 16;

/** The drawer with all filters of the week. */
export const FiltersModal = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const { isShown, hide } = useFiltersModal();
  const filters = useStorefrontStore(({ availableFilters }) => availableFilters);
  const hasNoResults = useStorefrontStore(({ availableCategories }) =>
    availableCategories.some(({ id, itemCount }) => id === DEFAULT_STORE_CATEGORY && itemCount === 0),
  );
  const { selection, toggle } = useFilterSelection();
  const tracking = useFilterTracking();
  const [footerHeight, setFooterHeight] = useState(0);

  const close = () => {
    hide();
    tracking.trackFilterDrawerClose();
  };
  const toggleOption = (type: string, option: string, wasSelected: boolean, index: number) => {
    const toggled = toggle(type, option);
    tracking.trackFilterClick(type, option, wasSelected ? 'unselect' : 'select', index + 1);
    tracking.trackLoadResults(toggled, 0, 'drawer');
  };
  const reset = () => {
    useStorefrontStore.getState().clearFilters();
    tracking.trackResetFilters(0);
  };
  const apply = () => {
    hide();
    tracking.trackViewResults(0);
  };

  const footer = (
    <View style={styles.footer} onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
      <Button size="sm" variant="secondary" style={styles.footerButton} onPress={reset}>
        {translateRaw('store.filtering.reset-filters')}
      </Button>
      <Button size="sm" style={styles.footerButton} disabled={hasNoResults} onPress={apply}>
        {translateRaw('store.filtering.view-results-single')}
      </Button>
    </View>
  );

  return (
    <Drawer visible={isShown} sizes={['70%']} onDismiss={close} Footer={footer}>
      <Drawer.ScrollView contentContainerStyle={[styles.content, { paddingBottom: footerHeight + GAP_ABOVE_FOOTER }]}>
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
    </Drawer>
  );
};
