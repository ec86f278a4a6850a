import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { stylesConfig } from './DrawerContent.styles';
import { useDrawerContext } from './DrawerContext';

export const DrawerContent = ({ style, testID = 'drawer-content', ...props }: ViewProps) => {
  const styles = useVantileStyles(stylesConfig);
  return <View {...props} testID={testID} style={[styles.contentContainer, style]} />;
};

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
