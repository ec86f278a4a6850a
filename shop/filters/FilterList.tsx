import { Divider, useVantileStyles } from '@libs/design-system';
import { useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, LayoutAnimation } from 'react-native';
import type { FilterSelection } from '../storefront/StoreFilter';
import { AdvancedFilterTag } from './AdvancedFilterTag';
import { FilterChip } from './FilterChip';
import type { FilterItem } from './FilterItem';
import { stylesConfig } from './FilterList.styles';
import { sortFiltersBySelectionOrder, useExposedFilters } from './useExposedFilters';
import { useFilterTracking } from './useFilterTracking';

interface Props {
  /** Everything that the row may show. */
  filters: readonly FilterItem[];
  selectedFilterIds: readonly FilterSelection[];
  onFilterSelect: (type: string, option: string, index: number, wasSelected: boolean) => void;
  onAdvancedFilterPress?: () => void;
  /** Off: the tag before the chips only says that there are no further filters. */
  showAdvancedFilter?: boolean;
  /** Off: all filters, in the order in which they came. */
  shouldSortFiltersBySelectionOrder?: boolean;
  scrollOnSelect?: boolean;
  /** Shows all filters, not only those that this device has used most. */
  useDirectFilters?: boolean;
}

/** The tag and the divider. */
const ENTRIES_BEFORE_CHIPS = 2;

/** A row of filter chips, after the button that opens the drawer with all filters. */
export const FilterList = ({
  filters,
  selectedFilterIds,
  onFilterSelect,
  onAdvancedFilterPress,
  showAdvancedFilter = true,
  shouldSortFiltersBySelectionOrder = true,
  scrollOnSelect = false,
  useDirectFilters: isDirect = false,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const list = useRef<FlatList>(null);
  const { trackExposedFilterLayout } = useFilterTracking();
  const mostUsed = useExposedFilters(filters, { isRanked: shouldSortFiltersBySelectionOrder && !isDirect });
  const shown = shouldSortFiltersBySelectionOrder
    ? sortFiltersBySelectionOrder(isDirect ? filters : mostUsed, filters, selectedFilterIds)
    : filters;

  const trackLayout = useEffectEvent(trackExposedFilterLayout);
  useEffect(() => trackLayout(shown, 0), [shown]);

  const [firstSelected] = selectedFilterIds;
  const selectedIndex = shown.findIndex(({ option }) => option === firstSelected?.optionId);
  // Before the row is laid out, it has no width, and so no middle to scroll to.
  const hasWidth = useRef(false);
  const scrollToSelected = () => {
    if (!scrollOnSelect || selectedIndex < 0 || !hasWidth.current) return;
    list.current?.scrollToIndex({ index: selectedIndex + ENTRIES_BEFORE_CHIPS, viewPosition: 0.5, animated: true });
  };
  const scrollOnChange = useEffectEvent(scrollToSelected);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when one of them changes
  useEffect(() => scrollOnChange(), [scrollOnSelect, selectedIndex]);

  if (shown.length === 0) return null;

  const renderChip = (filter: FilterItem, index: number) => {
    const { type, option, title } = filter;
    if (!type || !option || !title) return null;
    const isSelected = selectedFilterIds.some(({ typeId, optionId }) => typeId === type && optionId === option);
    const select = () => {
      onFilterSelect(type, option, index, isSelected);
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    };
    return <FilterChip filter={filter} isSelected={isSelected} onPress={select} />;
  };

  return (
    <FlatList
      ref={list}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
      data={['advanced-filter', 'divider', ...shown]}
      keyExtractor={(entry) => (typeof entry === 'string' ? entry : `${entry.type}-${entry.option}`)}
      renderItem={({ item, index }) => {
        if (item === 'advanced-filter') {
          return <AdvancedFilterTag onPress={showAdvancedFilter ? onAdvancedFilterPress : undefined} />;
        }
        if (typeof item === 'string') return <Divider variant="vertical" style={styles.divider} />;
        return renderChip(item, index - ENTRIES_BEFORE_CHIPS);
      }}
      initialNumToRender={shown.length + ENTRIES_BEFORE_CHIPS}
      onLayout={() => {
        hasWidth.current = true;
        scrollToSelected();
      }}
      onContentSizeChange={scrollToSelected}
      // The chip isn't laid out yet. Once it is, the size of the content changes, and the row scrolls.
      onScrollToIndexFailed={ignore}
    />
  );
};

const ignore = () => undefined;
