/*
 * Shows items one page at a time and moves on by itself. Scroll events set the active index, the
 * render this causes restarts the countdown, and when that runs out the list is scrolled to the
 * page after the active one, which brings new scroll events. Arrows and finished swipes restart
 * the countdown directly, because they may leave the index as it was. The measured width ties it
 * together: item size, snapping, offsets and index are all worked out from it.
 */
import { type ReactElement, useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { GroupAccessibilityChildrenView } from '../../accessibility/GroupAccessibilityChildrenView';
import { useMustRest } from '../../accessibility/useMustRest';
import { useWords } from '../../accessibility/useWords';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { getSnapStyle, pagingList } from '../Carousel/pagingList';
import { IconButton } from '../IconButton/IconButton';
import type { DotSize } from '../PaginationDots/Dot.styles';
import { PaginationDots } from '../PaginationDots/PaginationDots';
import { useActiveIndex } from './useActiveIndex';
import { useAutoplaySimple } from './useAutoplaySimple';
import { useContainerWidth } from './useContainerWidth';
import { useNavigationFullWidth } from './useNavigationFullWidth';

/**
 * `leftSlot` is rendered empty as a counterweight to `rightSlot`, so hiding the play button does
 * not shift the arrows and dots.
 */
const stylesConfig = createStylesConfig({
  container: { gap: 'components.carousel.spacing.mobile.gap' },
  bottomControls: { paddingLeft: 'global.spacing.xxs', paddingRight: 'global.spacing.xxs' },
  controlsRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  leftSlot: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  centerSlot: { flexGrow: 0 },
  centerSlotRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rightSlot: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  spacer16: { width: 16, height: 1 },
});

const DEFAULT_AUTOPLAY_INTERVAL_MS = 4500;

/**
 * The list handlers a caller may pass. `onScroll` and `onMomentumScrollEnd` are left out because
 * the carousel needs them to follow the page. A `viewabilityConfig` has to stay the same after
 * mounting, as React Native's list does not support changing it.
 */
type ListProps<Item> = Pick<
  FlatListProps<Item>,
  'keyExtractor' | 'viewabilityConfig' | 'onViewableItemsChanged' | 'onScrollBeginDrag' | 'onScrollEndDrag'
>;

interface Props<Item> extends ListProps<Item> {
  data: readonly Item[];
  renderItem: (info: ListRenderItemInfo<Item>) => ReactElement | null;
  /**
   * Counted in milliseconds from the last restart, not from the previous step, so an item that has
   * just come into view gets the full time.
   */
  autoPlayIntervalMs?: number;
  showPlayPause?: boolean;
  size?: DotSize;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  paginationDotsStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Items as wide as the carousel, which moves on to the next one by itself until the customer pauses it. */
export const AutoPlayCarousel = <Item,>({
  data,
  renderItem,
  autoPlayIntervalMs = DEFAULT_AUTOPLAY_INTERVAL_MS,
  showPlayPause = true,
  size = 'sm',
  style,
  contentContainerStyle,
  paginationDotsStyle,
  testID = 'carousel-app',
  ...listProps
}: Props<Item>) => {
  const styles = useVantileStyles(stylesConfig);
  const say = useWords();
  // Handed to the navigation hook, which scrolls through it and does nothing while it is still
  // null.
  const list = useRef<FlatList<Item>>(null);
  // Until the customer chooses.
  const [choice, setChoice] = useState<boolean>();
  const mustRest = useMustRest();
  // `??` keeps an explicit false, so a pause holds whatever `mustRest` says. With a screen reader
  // on, `playing` starts false; pressing play stores true, which then wins over `mustRest`. The
  // button stores the opposite of `playing`, not of `choice`, so the first press works while
  // `choice` is undefined.
  const playing = choice ?? !mustRest;
  const { containerWidth, onLayout } = useContainerWidth();
  // Uses the same width as the navigation below; with differing widths an offset would be read
  // back as the wrong index.
  const { activeIndex, onScroll, onMomentumScrollEnd } = useActiveIndex(containerWidth);
  const { snapToInterval, getItemLayout, playNext, playPrev } = useNavigationFullWidth(
    containerWidth,
    data.length,
    list,
  );
  // The callback closes over this render's `activeIndex`. The hook sets its timer again after each
  // render, so the step starts from the current page.
  const { schedule } = useAutoplaySimple(playing, autoPlayIntervalMs, () => playNext(activeIndex));

  // Gives each item exactly the width that `getItemLayout` reports, since the list relies on those
  // figures instead of measuring.
  const renderSlot = (info: ListRenderItemInfo<Item>) => (
    <GroupAccessibilityChildrenView style={{ width: containerWidth }}>
      {renderItem(info)}
    </GroupAccessibilityChildrenView>
  );

  // A swipe that falls back to the same page changes no state and so causes no render; the
  // countdown has to be restarted by hand. If the page did change, the timer set here still holds
  // the old index, but the render that follows replaces it.
  const stopAtPage = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onMomentumScrollEnd(event);
    schedule();
  };

  // Shared by both arrows. Without the restart, an arrow pressed just before the interval ends
  // would be followed at once by an automatic step. While paused, `schedule` only clears the
  // timer, so arrows work without starting autoplay.
  const step = (play: (index: number) => void) => {
    play(activeIndex);
    schedule();
  };

  // The order of the list's props matters: a caller's handlers may replace the paging defaults but
  // not what follows them. The gap is forced to 0 after the caller's style because offsets are
  // plain multiples of the width: at 300 wide, a gap of 8 would put the third item at 616 while
  // the carousel scrolls to 600.
  return (
    <View testID={`${testID}-container`} style={[styles.container, style]} onLayout={onLayout}>
      <FlatList
        {...pagingList}
        {...listProps}
        ref={list}
        testID={testID}
        data={data}
        renderItem={renderSlot}
        snapToInterval={snapToInterval}
        getItemLayout={getItemLayout}
        onScroll={onScroll}
        onMomentumScrollEnd={stopAtPage}
        initialNumToRender={2}
        windowSize={2}
        style={getSnapStyle(contentContainerStyle)}
        contentContainerStyle={[contentContainerStyle, { gap: 0 }]}
      />
      <View style={styles.bottomControls}>
        <View style={styles.controlsRow} pointerEvents="box-none">
          <View style={styles.leftSlot} />
          <View style={styles.centerSlot}>
            <View style={styles.centerSlotRow}>
              <IconButton
                testID={`${testID}-arrow-left`}
                variant="tertiary"
                icon="ChevronLeftOutline24"
                altText={say('Previous')}
                onPress={() => step(playPrev)}
              />
              <View style={styles.spacer16} />
              <PaginationDots
                testID={`${testID}-pagination-dots`}
                style={paginationDotsStyle}
                numberOfDots={data.length}
                activeDotIndex={activeIndex}
                size={size}
              />
              <View style={styles.spacer16} />
              <IconButton
                testID={`${testID}-arrow-right`}
                variant="tertiary"
                icon="ChevronRightOutline24"
                altText={say('Next')}
                onPress={() => step(playNext)}
              />
            </View>
          </View>
          <View style={styles.rightSlot}>
            {showPlayPause && (
              <>
                <View style={styles.spacer16} />
                <IconButton
                  testID={`${testID}-play-pause`}
                  variant="tertiary"
                  icon={playing ? 'PauseTransparent24' : 'PlayTransparent24'}
                  altText={say(playing ? 'Pause autoplay' : 'Start autoplay')}
                  onPress={() => setChoice(!playing)}
                />
              </>
            )}
          </View>
        </View>
      </View>
    </View>
  );
};
