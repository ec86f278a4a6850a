import { Drawer, TagFilter, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { LayoutAnimation, View } from 'react-native';
import type { FilterSelection, StoreFilter } from '../storefront/StoreFilter';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { FadeInWrapper } from './FadeInWrapper';
import { stylesConfig } from './FiltersModal.styles';
import { useFilterSelection } from './useFilterSelection';
import type { useFilterTracking } from './useFilterTracking';

interface GroupProps {
  filter: StoreFilter;
  selection: readonly FilterSelection[];
  /** Gets the option's key and its place in the group. */
  onToggle: (option: string, wasSelected: boolean, index: number) => void;
}

/** One group of the drawer with all its options. */
const FilterGroup = ({ filter: { title, type, options }, selection, onToggle }: GroupProps) => {
  const styles = useVantileStyles(stylesConfig);

  const toggle = (option: string, wasSelected: boolean, index: number) => {
    onToggle(option, wasSelected, index);
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  };

  return (
    <>
      <Text type="headline-sm">{title}</Text>
      <View style={styles.options}>
        {options.map((option, index) => {
          const isSelected = selection.some(({ typeId, optionId }) => typeId === type && optionId === option.type);
          return (
            <FadeInWrapper key={option.type}>
              <TagFilter selected={isSelected} onPress={() => toggle(option.type, isSelected, index)}>
                {option.title}
              </TagFilter>
            </FadeInWrapper>
          );
        })}
      </View>
    </>
  );
};

interface Props {
  tracking: ReturnType<typeof useFilterTracking>;
}

/** Everything by which the week's menu can be narrowed down or sorted. */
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
