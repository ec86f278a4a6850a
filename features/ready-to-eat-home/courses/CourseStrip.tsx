import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ComponentProps } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import type { CarouselItem } from './CarouselItem';
import { CourseTile } from './CourseTile';
import { ViewAllCard } from './ViewAllCard';

const stylesConfig = createStylesConfig({
  // The strip is as wide as the screen. Its first tile begins where the card's other content does.
  strip: { flexGrow: 0, marginHorizontal: ({ global }) => -global.spacing.sm2 },
  first: { marginLeft: 'global.spacing.sm2' },
  last: { marginRight: 'global.spacing.sm2' },
  item: { flexDirection: 'row' },
});

interface Props extends Omit<ComponentProps<typeof CourseTile>, 'course'> {
  courses: readonly CarouselItem[];
  /** The item with this id is shown as the "Browse all" card. */
  viewAll: { id: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** A row of pictures that scrolls sideways: the meals of a delivery, or its add-ons. */
export const CourseStrip = ({ courses, viewAll, style, testID, ...tile }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('home-page-meals');
  return (
    <FlatList
      horizontal
      data={courses}
      keyExtractor={({ id }, index) => `courseTile-${index}-${id}`}
      renderItem={({ item, index }) => (
        <View style={[styles.item, index === 0 && styles.first, index === courses.length - 1 && styles.last]}>
          {item.id === viewAll.id ? (
            <ViewAllCard title={translateRaw('store.browse.browsemore.label')} onPress={viewAll.onPress} />
          ) : (
            <CourseTile {...tile} course={item} />
          )}
        </View>
      )}
      initialNumToRender={4}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
      testID={testID}
    />
  );
};
