import { SkeletonLoader, useVantileStyles, useVantileTheme } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useWindowDimensions, View } from 'react-native';
import { stylesConfig } from './RecipeCard.styles';

const IMAGE_SHARE = 0.4;

/** A placeholder for the recipe that is being saved. */
export const RecipeCardSkeleton = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  const { width } = useWindowDimensions();
  const height = (width - 2 * useVantileTheme().global.spacing.sm2) * IMAGE_SHARE;
  const label = translateRaw('social-recipe-bridge.screen.loading.recipe-creation.accessibility');

  return (
    <View
      style={styles.container}
      testID="recipe-card-skeleton"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
    >
      <SkeletonLoader>
        <View style={[styles.row, { height }]}>
          <View style={styles.image}>
            <SkeletonLoader.Banner size={`${height}`} />
          </View>
          <View style={styles.content}>
            <SkeletonLoader.Text width="100%" />
            <SkeletonLoader.Text width="70%" />
            <SkeletonLoader.Text width="85%" />
            <SkeletonLoader.Rectangle width={80} size="24" />
          </View>
        </View>
      </SkeletonLoader>
    </View>
  );
};
