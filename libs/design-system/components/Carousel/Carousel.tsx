/*
 * Shows a horizontal list that snaps from item to item, with dots below for the position. Item
 * width and gap add up to one interval, and snapping, item layout and the active index all rest on
 * it. Scrolling updates a shared value on the UI thread; when the nearest item changes, its index
 * goes into React state, which moves the dots and informs `onSwipe`.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import {
  type ListRenderItemInfo,
  Platform,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { GroupAccessibilityChildrenView } from '../../accessibility/GroupAccessibilityChildrenView';
import { findToken } from '../../theme/resolveStyles';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { NumberToken } from '../../theme/VantileTheme';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import type { DotSize } from '../PaginationDots/Dot.styles';
import { PaginationDots } from '../PaginationDots/PaginationDots';
import { getItemIndex, getSnapStyle, pagingList } from './pagingList';

/**
 * The space between the list and its dots. The gap between items is `itemGap`.
 */
const stylesConfig = createStylesConfig({
  container: { gap: 'components.carousel.spacing.mobile.gap' },
});

// Around each page of a list, the browser build puts a box that doesn't stretch what is in it.
const cellStyle = Platform.select<ViewStyle>({ web: { flexGrow: 1 } });

interface Props<Item> {
  data: readonly Item[];
  renderItem: (info: ListRenderItemInfo<Item>) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  /**
   * Fixed for all items, since offsets are calculated and not measured.
   */
  itemWidth: number;
  itemGap?: NumberToken;
  hidePaginationDots?: boolean;
  size?: DotSize;
  disabled?: boolean;
  /** Told of every new active item, and of the current one when the function itself changes: keep its identity. */
  onSwipe?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the list's content, but a `gap` in it is overridden by `itemGap`.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  paginationDotsStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A row of equally wide items that is swiped item by item. */
export const Carousel = <Item,>({
  data,
  renderItem,
  keyExtractor,
  itemWidth,
  itemGap = 'global.spacing.none',
  hidePaginationDots = false,
  size = 'sm',
  disabled = false,
  onSwipe,
  style,
  contentContainerStyle,
  paginationDotsStyle,
  testID = 'carousel',
}: Props<Item>) => {
  const styles = useVantileStyles(stylesConfig);
  // The token is resolved to a number here because the gap is needed for calculation as well as
  // for styling.
  const gap = findToken(useVantileTheme(), itemGap) as number;
  // Distance from the start of one item to the start of the next: a width of 100 and a gap of 8
  // give 108.
  const interval = itemWidth + gap;
  // Enough items to fill the window, plus one for a partly visible item. A window of 390 with an
  // interval of 108 gives 4 + 1 = 5.
  const renderCount = Math.ceil(useWindowDimensions().width / interval) + 1;
  const { activeIndex, onScroll } = useActiveIndex(interval);
  useReport(activeIndex, onSwipe);

  // Gives each item exactly the width that `getItemLayout` promises to the list.
  const renderSlot = (info: ListRenderItemInfo<Item>) => (
    <GroupAccessibilityChildrenView style={{ width: itemWidth, flexGrow: 1 }}>
      {renderItem(info)}
    </GroupAccessibilityChildrenView>
  );

  // `pagingList` is spread first so that the props after it can override it: a disabled carousel
  // gives up its `tabIndex` along with scrolling. The item offset includes the gaps before it, but
  // its length doesn't. The calculated gap comes last in the content style, because another one
  // would pull the items away from the snapping points.
  return (
    <View testID={`${testID}-container`} style={[styles.container, style]}>
      <Animated.FlatList
        {...pagingList}
        CellRendererComponentStyle={cellStyle}
        testID={testID}
        data={data}
        renderItem={renderSlot}
        keyExtractor={keyExtractor}
        scrollEnabled={!disabled}
        tabIndex={disabled ? undefined : pagingList.tabIndex}
        snapToInterval={interval}
        getItemLayout={(_, index) => ({ length: itemWidth, offset: index * interval, index })}
        onScroll={onScroll}
        initialNumToRender={renderCount}
        windowSize={renderCount}
        style={getSnapStyle(contentContainerStyle)}
        contentContainerStyle={[contentContainerStyle, { gap }]}
      />
      {!hidePaginationDots && (
        <PaginationDots
          testID={`${testID}-pagination-dots`}
          style={paginationDotsStyle}
          numberOfDots={data.length}
          activeDotIndex={activeIndex}
          size={size}
          disabled={disabled}
        />
      )}
    </View>
  );
};

/** Follows the scrolling on the UI thread; only a new index reaches the script. */
const useActiveIndex = (interval: number) => {
  const [activeIndex, setActiveIndex] = useState(0);
  // A shared value, so writing to it on each scroll event causes no render.
  const offset = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.x);
  });

  useAnimatedReaction(
    () => getItemIndex(offset.get(), interval),
    (index, previous) => {
      // The reaction runs for many offsets that give the same index; comparing first spares the
      // script those calls. `scheduleOnRN` is needed because React state can't be set from the UI
      // thread.
      if (index !== previous) scheduleOnRN(setActiveIndex, index);
    },
  );

  return { activeIndex, onScroll };
};

/**
 * Skips the report on mount, then calls `onSwipe` whenever the index or the function changes. An
 * inline function would be new on each render and so be called on each one.
 */
const useReport = (activeIndex: number, onSwipe: ((index: number) => void) | undefined) => {
  const mounted = useRef(false);

  useEffect(() => {
    // Checked before the flag is set; the other way round the first run would report too.
    if (mounted.current) onSwipe?.(activeIndex);
    mounted.current = true;
  }, [activeIndex, onSwipe]);
};
