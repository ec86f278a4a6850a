/*
 * Turns the navigator's state into a `TabGroup`, and presses on it into navigation. Each route
 * becomes a tab described by its own screen's options, while the look of the whole bar comes from
 * the focused screen. A press goes out as a `tabPress` event first, and the jump follows unless a
 * listener prevented it.
 */
import type { MaterialTopTabBarProps, MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import type { IconName } from '../../drawings/icons';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { TabGroup, type TabGroupProps } from '../TabGroup/TabGroup';

const stylesConfig = createStylesConfig({
  container: { alignItems: 'flex-start', width: '100%' },
  container_expanded: { alignItems: 'stretch' },
});

export interface TabGroupNavigationOptions extends MaterialTopTabNavigationOptions {
  /** The route's name when absent. */
  tabGroupItemTitle?: string;
  tabGroupItemIcon?: IconName;
  tabGroupItemAccessibilityLabel?: string;
  tabGroupItemAccessibilityHint?: string;
  /** These describe the whole bar: the focused screen decides, so set them for all screens alike. */
  tabGroupHideBorderBottom?: boolean;
  tabGroupScrollable?: boolean;
  tabGroupWithDivider?: boolean;
  tabGroupExpandToFullWidth?: boolean;
  tabGroupStyle?: TabGroupProps['style'];
}

export const TabBar = ({ state, descriptors, navigation, jumpTo }: MaterialTopTabBarProps) => {
  const styles = useVantileStyles(stylesConfig);
  // A missing route or descriptor gives an empty object, so each option reads as undefined and the
  // defaults apply.
  const getOptions = (key: string | undefined): TabGroupNavigationOptions => descriptors[key ?? '']?.options ?? {};
  const focused = getOptions(state.routes[state.index]?.key);

  // Keeps the order of the routes: `state.index` and the index given to `pressTab` count in both
  // lists alike. `||` lets an empty title give way to the route's name too.
  const tabs = state.routes.map(({ key, name }) => {
    const options = getOptions(key);
    return {
      title: options.tabGroupItemTitle || name,
      icon: options.tabGroupItemIcon,
      accessibilityLabel: options.tabGroupItemAccessibilityLabel,
      accessibilityHint: options.tabGroupItemAccessibilityHint,
    };
  });

  const pressTab = (index: number) => {
    const key = state.routes[index]?.key;
    if (!key) return;
    // Without `canPreventDefault` a listener couldn't hold the jump back.
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!event.defaultPrevented) jumpTo(key);
  };

  // Aligned to the start, the group is only as wide as its content. It must be stretched before
  // its tabs can share the full width.
  return (
    <View style={[styles.container, focused.tabGroupExpandToFullWidth && styles.container_expanded]}>
      <TabGroup
        tabs={tabs}
        activeTabIndex={state.index}
        onTabIndexChange={pressTab}
        hideBorderBottom={focused.tabGroupHideBorderBottom}
        scrollable={focused.tabGroupScrollable}
        withDivider={focused.tabGroupWithDivider}
        expandToFullWidth={focused.tabGroupExpandToFullWidth}
        style={focused.tabGroupStyle}
      />
    </View>
  );
};
