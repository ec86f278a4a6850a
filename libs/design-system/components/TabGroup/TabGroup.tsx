import { type ComponentProps, Fragment, memo, useLayoutEffect, useRef } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useWords } from '../../accessibility/useWords';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Divider } from '../Divider/Divider';
import { getCenteringOffset } from './getCenteringOffset';
import { Item, type Tab } from './Item';
import { useLayouts } from './useLayouts';

const stylesConfig = createStylesConfig({
  container: { flexDirection: 'row' },
  // A scroll view takes all the room it can get, also downwards.
  row: { flexGrow: 0 },
  scrollview: { flexGrow: 1 },
  dividerContainer: { flexDirection: 'row', paddingVertical: 'global.spacing.sm1' },
});

export interface TabGroupProps {
  tabs: readonly Tab[];
  activeTabIndex: number;
  /** Told of every press, also on the active tab. */
  onTabIndexChange: (index: number) => void;
  /** A row that scrolls and keeps the active tab in its middle. */
  scrollable?: boolean;
  withDivider?: boolean;
  /** Only the active tab keeps its line. */
  hideBorderBottom?: boolean;
  /** Equal shares of the row's width; not in a scrollable group. */
  expandToFullWidth?: boolean;
  tabAccessibilityLabel?: (position: number, total: number) => string;
  /** The row's style; in a scrollable group, that of its content. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

type KindProps = Omit<TabGroupProps, 'scrollable'> &
  Required<Pick<TabGroupProps, 'hideBorderBottom' | 'tabAccessibilityLabel' | 'testID'>>;

interface TabsProps extends Omit<KindProps, 'style' | 'withDivider'> {
  /** The test id of the divider after a tab; none is drawn without one. */
  getDividerID: (index: number) => string | false | undefined;
  onLayout?: ComponentProps<typeof Item>['onLayout'];
}

const Tabs = ({ tabs, activeTabIndex, getDividerID, testID, ...itemProps }: TabsProps) => {
  const styles = useVantileStyles(stylesConfig);

  return tabs.map((tab, index) => {
    const dividerID = getDividerID(index);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place.
      <Fragment key={index}>
        <Item
          {...tab}
          {...itemProps}
          testID={`${testID}-item-${index}`}
          index={index}
          total={tabs.length}
          selected={index === activeTabIndex}
        />
        {dividerID && (
          <View style={styles.dividerContainer}>
            <Divider variant="vertical" testID={dividerID} />
          </View>
        )}
      </Fragment>
    );
  });
};

const DefaultTabGroup = memo(({ withDivider, style, ...props }: KindProps) => {
  const styles = useVantileStyles(stylesConfig);
  const lastIndex = props.tabs.length - 1;

  return (
    <View testID={props.testID} role="tablist" style={[style, styles.container]}>
      <Tabs {...props} getDividerID={(index) => withDivider && index < lastIndex && 'tab-group-divider'} />
    </View>
  );
});
DefaultTabGroup.displayName = 'DefaultTabGroup';

const ScrollableTabGroup = memo(({ withDivider, style, ...props }: KindProps) => {
  const styles = useVantileStyles(stylesConfig);
  const row = useRef<ScrollView>(null);
  const { containerWidth, tabLayouts, onContainerLayout, onTabLayout } = useLayouts();
  const activeLayout = tabLayouts[props.activeTabIndex];

  useLayoutEffect(() => {
    if (!activeLayout || !containerWidth) return;
    row.current?.scrollTo({ x: getCenteringOffset(activeLayout, containerWidth), animated: true });
  }, [activeLayout, containerWidth]);

  return (
    <ScrollView
      ref={row}
      testID={props.testID}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      onLayout={onContainerLayout}
      style={styles.row}
      contentContainerStyle={[styles.scrollview, style]}
    >
      <Tabs
        {...props}
        expandToFullWidth={false}
        onLayout={onTabLayout}
        getDividerID={(index) => withDivider && `tab-group-divider-${index}`}
      />
    </ScrollView>
  );
});
ScrollableTabGroup.displayName = 'ScrollableTabGroup';

/** A row of tabs. The parent keeps the choice: a press changes nothing until it passes a new `activeTabIndex`. */
export const TabGroup = ({
  scrollable = false,
  hideBorderBottom = false,
  tabAccessibilityLabel,
  testID = 'tab-group',
  ...props
}: TabGroupProps) => {
  const say = useWords();
  const getPosition = (position: number, total: number) => say('{{position}} of {{total}}', { position, total });
  const Kind = scrollable ? ScrollableTabGroup : DefaultTabGroup;
  return (
    <Kind
      {...props}
      hideBorderBottom={hideBorderBottom}
      tabAccessibilityLabel={tabAccessibilityLabel ?? getPosition}
      testID={testID}
    />
  );
};
