import { type FlatListProps, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** How both carousels scroll: sideways, item by item, and never past their ends. */
export const pagingList = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  showsVerticalScrollIndicator: false,
  pagingEnabled: true,
  decelerationRate: 'fast',
  overScrollMode: 'never',
  bounces: false,
  automaticallyAdjustContentInsets: false,
  directionalLockEnabled: true,
  pinchGestureEnabled: false,
  scrollsToTop: false,
  scrollEventThrottle: 16,
  removeClippedSubviews: false,
  // The arrow keys scroll what has the focus.
  tabIndex: Platform.OS === 'web' ? 0 : undefined,
} as const satisfies Partial<FlatListProps<unknown>>;

/** The browser snaps items to the list's edge, devices to where the first one starts: the same only without padding. */
export const getSnapStyle = (contentContainerStyle: StyleProp<ViewStyle>) => {
  if (Platform.OS !== 'web') return undefined;
  const { paddingLeft, paddingStart, paddingHorizontal, padding } = StyleSheet.flatten(contentContainerStyle) ?? {};
  return { scrollPaddingLeft: paddingLeft ?? paddingStart ?? paddingHorizontal ?? padding } as ViewStyle;
};

/** The item whose start is nearest to a scroll offset; halfway the next one counts. */
export const getItemIndex = (offset: number, interval: number) => {
  'worklet';
  return interval > 0 ? Math.round(offset / interval) : 0;
};
