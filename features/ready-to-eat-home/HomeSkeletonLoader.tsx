import { createStylesConfig, SkeletonLoader, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({
  banner: { margin: 'global.spacing.md1' },
  pagination: { marginHorizontal: 'global.spacing.lg1' },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 'global.spacing.sm2',
    margin: 'global.spacing.md1',
  },
  texts: { flex: 1, gap: 'global.spacing.xs' },
  button: { marginHorizontal: 'global.spacing.md1' },
});

const courses = [0, 1, 2];

/** Shown until the home's data has loaded for the first time. */
export const HomeSkeletonLoader = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('home-page-meals');
  return (
    <View
      accessible
      accessibilityLiveRegion="polite"
      accessibilityLabel={translateRaw('homepage.skeleton.loading.accessibility.label')}
      accessibilityHint={translateRaw('homepage.skeleton.loading.accessibility.hint')}
      testID="home-skeleton"
    >
      <SkeletonLoader>
        <View style={styles.banner}>
          <SkeletonLoader.Rectangle size="320" />
        </View>
        <View style={styles.pagination}>
          <SkeletonLoader.Rectangle size="32" />
        </View>
        <View style={styles.row}>
          <SkeletonLoader.Text width={139} />
          <SkeletonLoader.Text width={84} />
        </View>
        <View style={styles.row}>
          <SkeletonLoader.Rectangle size="64" width={64} />
          <View style={styles.texts}>
            <SkeletonLoader.Text width={82} />
            <SkeletonLoader.Text width={143} />
          </View>
        </View>
        <View style={styles.row}>
          {courses.map((course) => (
            <SkeletonLoader.Rectangle key={course} size="160" width={160} />
          ))}
        </View>
        <View style={styles.button}>
          <SkeletonLoader.Rectangle size="60" />
        </View>
      </SkeletonLoader>
    </View>
  );
};
