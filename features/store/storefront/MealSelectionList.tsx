import { createStylesConfig, useVantileStyles, useVantileTheme } from '@libs/design-system';
import { listWindow } from '@shop/product-listing/listWindow';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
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

interface Props<Item> extends Pick<FlatListProps<Item>, 'data' | 'renderItem' | 'keyExtractor'> {
  /** Changes with the week, category and filters: another listing starts at its top. */
  listingKey: string;
  /** This and the next leave the screen while the list is scrolled down. */
  HeaderComponent: ReactNode;
  MiddleSemiStickyElementComponent: ReactNode;
  /** Stays at the top. */
  TopStickyListElementComponent: ReactNode;
  /** Scrolls away with the products. */
  TopNonStickyListElementComponent: FlatListProps<Item>['ListHeaderComponent'];
  /** Stands under the header in place of the list. */
  children?: ReactNode;
  contentContainerStyle?: ViewStyle;
}

/** A long list under a header that makes room as the customer scrolls down, and comes back with the first move up. */
export const MealSelectionList = <Item,>({
  listingKey,
  HeaderComponent,
  MiddleSemiStickyElementComponent,
  TopStickyListElementComponent,
  TopNonStickyListElementComponent,
  children,
  contentContainerStyle,
  ...list
}: Props<Item>) => {
  const styles = useVantileStyles(stylesConfig);
  const { spacing } = useVantileTheme().global;
  const { header, scrollHandler, headerStyle, onLayoutElement, containerHeight, isMeasured, resetScrollPosition } =
    useAnimatedFlatListProps();
  const showHeader = useEffectEvent(resetScrollPosition);
  // Whatever the customer has chosen in the store, the header shows it.
  useEffect(() => useStorefrontStore.subscribe(() => showHeader()), []);

  // Right under the header, the first card would lose its border.
  const belowHeader = { paddingTop: containerHeight + spacing.sm1 };
  return (
    <View style={styles.screen}>
      <Animated.View
        ref={header}
        style={[styles.header, headerStyle]}
        onLayout={onLayoutElement('container')}
        // A keyboard may reach what has left the screen.
        onFocus={resetScrollPosition}
      >
        {HeaderComponent}
        {MiddleSemiStickyElementComponent}
        <View onLayout={onLayoutElement('topSticky')}>{TopStickyListElementComponent}</View>
      </Animated.View>
      {children && <View style={[styles.body, belowHeader]}>{children}</View>}
      {!children && isMeasured && (
        <Animated.FlatList
          {...listWindow}
          {...list}
          key={listingKey}
          ListHeaderComponent={TopNonStickyListElementComponent}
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
