import { createStylesConfig, useVantileStyles, useVantileTheme } from '@libs/design-system';
import { listWindow } from '@shop/product-listing/listWindow';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type FlatListProps, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAnimatedFlatListProps } from './useAnimatedFlatListProps';

const stylesConfig = createStylesConfig({
  // The header leaves through the upper edge.
  screen: { flex: 1, overflow: 'hidden', backgroundColor: 'global.color.white' },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: 'global.color.white',
  },
  body: { flex: 1 },
});

type PassedOn = 'data' | 'renderItem' | 'keyExtractor' | 'ListHeaderComponent' | 'ListEmptyComponent';

interface Props<Item> extends Pick<FlatListProps<Item>, PassedOn> {
  /** Names what is listed: another listing starts at its top, with the whole header. */
  listingKey: string;
  /** Both leave the screen while the list is scrolled down. */
  header: ReactNode;
  navigation: ReactNode;
  /** Stays at the top. */
  stickyRow?: ReactNode;
  /** Shown under the header while there is no list. */
  placeholder?: ReactNode;
  contentContainerStyle?: ViewStyle;
}

/** A long list under a header that makes room as the customer scrolls down, and comes back with the first move up. */
export const MealSelectionList = <Item,>({
  listingKey,
  header,
  navigation,
  stickyRow,
  placeholder,
  contentContainerStyle,
  ...list
}: Props<Item>) => {
  const styles = useVantileStyles(stylesConfig);
  const { spacing } = useVantileTheme().global;
  const {
    header: headerRef,
    scrollHandler,
    headerStyle,
    onLayoutElement,
    containerHeight,
    resetScrollPosition,
  } = useAnimatedFlatListProps();
  const showHeader = useEffectEvent(resetScrollPosition);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next listing starts at its top.
  useEffect(() => showHeader(), [listingKey]);

  const belowHeader = { paddingTop: (containerHeight ?? 0) + spacing.sm1 };
  return (
    <View style={styles.screen}>
      <Animated.View
        ref={headerRef}
        style={[styles.header, headerStyle]}
        onLayout={onLayoutElement('container')}
        // A keyboard may reach what has left the screen.
        onFocus={resetScrollPosition}
      >
        {header}
        {navigation}
        <View onLayout={onLayoutElement('topSticky')}>{stickyRow}</View>
      </Animated.View>
      {placeholder && <View style={[styles.body, belowHeader]}>{placeholder}</View>}
      {!placeholder && containerHeight !== undefined && (
        <Animated.FlatList
          {...listWindow}
          {...list}
          key={listingKey}
          onScroll={scrollHandler}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          style={styles.body}
          contentContainerStyle={[belowHeader, contentContainerStyle]}
        />
      )}
    </View>
  );
};
