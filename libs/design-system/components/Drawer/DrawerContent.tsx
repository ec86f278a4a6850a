/*
 * Provides the containers for what a drawer shows: a plain view, a scroll view and a list, which
 * share one set of themed paddings. The two scrolling ones take `scrollRef` from the context and
 * attach it to their scroller, so they must be rendered below a provider. The plain view doesn't
 * read the context and works without one.
 */
import { createContext, type Ref, useContext } from 'react';
import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { getStripHeight } from './Drawer.styles';

interface DrawerContextValue {
  /** Belongs to the drawer's scrollable content. */
  scrollRef: Ref<never>;
}

export const DrawerContext = createContext<DrawerContextValue | undefined>(undefined);

export const useDrawerContext = () => {
  const context = useContext(DrawerContext);
  // The context has no default value, so a scroller outside a provider fails at its first render
  // instead of running with its ref unattached.
  if (!context) throw new Error('Drawer scrollables must be used within <Drawer />');
  return context;
};

/**
 * With a vertical padding of 16 and a gap of 8, the strip makes the top 16 + 6 + 8 = 30, while the
 * bottom keeps 16.
 */
const stylesConfig = createStylesConfig({
  contentContainer: {
    backgroundColor: 'components.drawer.color.background',
    paddingTop: getStripHeight,
    paddingVertical: 'components.drawer.spacing.mobile.paddingVertical',
    paddingHorizontal: 'components.drawer.spacing.mobile.paddingHorizontal',
  },
  scrollView: {
    backgroundColor: 'components.drawer.color.background',
    paddingTop: getStripHeight,
    paddingBottom: 'components.drawer.spacing.mobile.paddingVertical',
    paddingHorizontal: 'components.drawer.spacing.mobile.paddingHorizontal',
  },
});

export const DrawerContent = ({ style, testID = 'drawer-content', ...props }: ViewProps) => {
  const styles = useVantileStyles(stylesConfig);
  return <View {...props} testID={testID} style={[styles.contentContainer, style]} />;
};

/**
 * `nestedScrollEnabled` lets it scroll inside another scroller on Android. It stands before the
 * spread, so a caller can switch it off.
 */
export const DrawerScrollView = ({
  contentContainerStyle,
  testID = 'drawer-scrollview',
  ...props
}: ScrollViewProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { scrollRef } = useDrawerContext();
  return (
    <ScrollView
      ref={scrollRef}
      nestedScrollEnabled
      {...props}
      testID={testID}
      contentContainerStyle={[styles.scrollView, contentContainerStyle]}
    />
  );
};

export const DrawerFlatList = <Item,>({
  contentContainerStyle,
  testID = 'drawer-flatlist',
  ...props
}: FlatListProps<Item>) => {
  const styles = useVantileStyles(stylesConfig);
  const { scrollRef } = useDrawerContext();
  return (
    <FlatList
      ref={scrollRef}
      nestedScrollEnabled
      {...props}
      testID={testID}
      contentContainerStyle={[styles.scrollView, contentContainerStyle]}
    />
  );
};
