import { useVantileStyles } from '@libs/design-system';
import { Skeleton } from '@shop/product-card/Skeleton';
import { View } from 'react-native';
import { stylesConfig } from './layouts.styles';

const ROWS = ['45%', '100%', '85%'] as const;

/** Holds the place of what a card doesn't know of a product. */
export const DetailsSkeleton = () => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.skeleton} aria-hidden testID="product-details-skeleton">
      <Skeleton animate height={180} borderRadius={12} />
      {ROWS.map((width) => (
        <Skeleton key={width} animate width={width} height={20} borderRadius={4} />
      ))}
    </View>
  );
};
