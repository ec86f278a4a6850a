/*
 * Lays the tabs out in a row that scrolls sideways and brings the active one to its middle. The
 * scroll view and the items report their layouts to `useLayouts`, and an effect scrolls once both
 * the row's width and the active tab's place are known. A change of either runs it again.
 */
import { Fragment, memo, useLayoutEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Divider } from '../Divider/Divider';
import { getCenteringOffset } from './getCenteringOffset';
import { Item } from './Item';
import { stylesConfig } from './TabGroup.styles';
import type { TabGroupKindProps } from './TabGroupProps';
import { useLayouts } from './useLayouts';

/**
 * `expandToFullWidth` is taken out here so that it doesn't reach the items with `itemProps`; they
 * fall back to `false`.
 */
export const ScrollableTabGroup = memo(
  ({
    tabs,
    activeTabIndex,
    withDivider,
    style,
    testID,
    expandToFullWidth: _expandToFullWidth,
    ...itemProps
  }: TabGroupKindProps) => {
    const styles = useVantileStyles(stylesConfig);
    const row = useRef<ScrollView>(null);
    const { containerWidth, tabLayouts, onContainerLayout, onTabLayout } = useLayouts();
    // Undefined until that tab is measured, and for an index without a tab, such as -1; the row
    // then stays where it is.
    const activeLayout = tabLayouts[activeTabIndex];

    // A tab at 500, 200 wide, in a row of 300 gives 500 - 150 + 100 = 450. Measuring another tab
    // keeps this tab's layout object, so it causes no scroll.
    useLayoutEffect(() => {
      if (!activeLayout || !containerWidth) return;
      row.current?.scrollTo({ x: getCenteringOffset(activeLayout, containerWidth), animated: true });
    }, [activeLayout, containerWidth]);

    return (
      <ScrollView
        ref={row}
        testID={testID}
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        onLayout={onContainerLayout}
        style={styles.row}
        contentContainerStyle={[styles.scrollview, style]}
      >
        {tabs.map((tab, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place.
          <Fragment key={index}>
            <Item
              {...tab}
              {...itemProps}
              testID={`${testID}-item-${index}`}
              index={index}
              total={tabs.length}
              selected={index === activeTabIndex}
              onLayout={onTabLayout}
            />
            {withDivider && (
              <View style={styles.dividerContainer}>
                <Divider variant="vertical" testID={`tab-group-divider-${index}`} />
              </View>
            )}
          </Fragment>
        ))}
      </ScrollView>
    );
  },
);
ScrollableTabGroup.displayName = 'ScrollableTabGroup';
