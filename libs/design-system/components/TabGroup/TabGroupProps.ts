import type { StyleProp, ViewStyle } from 'react-native';
import type { Tab } from './Item';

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
  /** Of the row; in a scrollable group, of what is scrolled. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export type TabGroupKindProps = Omit<TabGroupProps, 'scrollable'> &
  Required<Pick<TabGroupProps, 'hideBorderBottom' | 'tabAccessibilityLabel' | 'testID'>>;
