/*
 * Draws a product card made of skeleton blocks, in a large or a small layout. Both take the
 * container style and the picture's measures from the style modules of the large and small cards,
 * so a change there carries over, while the blocks for texts have their sizes here. Each card
 * gives its frame one label, which makes it a single element for screen readers, and hands
 * `animate` down to its blocks.
 */
import { assertNever } from '@app/typing/assertNever';
import { createStylesConfig, useVantileStyles, useVantileTheme } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { CardFrame } from './CardFrame';
import { LARGE_IMAGE, stylesConfig as largeCardStylesConfig } from './large/largeCard.styles';
import type { ProductCardSize } from './ProductCardData';
import { Skeleton } from './Skeleton';
import { SMALL_IMAGE, stylesConfig as smallCardStylesConfig } from './small/smallCard.styles';

/**
 * Minimum heights keep room that the blocks alone wouldn't fill: the two bars of `largeTexts` take
 * 40 and the gap between them, and the rest of the 112 is padding and empty space.
 */
const stylesConfig = createStylesConfig({
  largeTexts: { minHeight: 112 },
  largeFoot: { minHeight: 96, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  smallTexts: { flex: 1, alignSelf: 'stretch', gap: 'global.spacing.xxs', paddingLeft: 'global.spacing.sm1' },
  smallFoot: { flexGrow: 1, alignItems: 'flex-start', justifyContent: 'flex-end' },
});

const LoadingLargeCard = ({ animate }: { animate: boolean }) => {
  const card = useVantileStyles(largeCardStylesConfig);
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  // `marginTop` is a prop of `Skeleton` and not part of a styles config, so the spacing is read
  // from the theme instead of being named as a token.
  const { spacing } = useVantileTheme().global;

  return (
    <CardFrame accessibilityLabel={translateRaw('common.loading-large-card')} style={card.container}>
      <CardFrame.Section flush>
        <Skeleton width="100%" height={LARGE_IMAGE.height} animate={animate} />
      </CardFrame.Section>
      <CardFrame.Section style={styles.largeTexts}>
        <Skeleton width="50%" height={20} animate={animate} />
        <Skeleton width="70%" height={20} animate={animate} marginTop={spacing.sm1} />
      </CardFrame.Section>
      <CardFrame.Section style={styles.largeFoot}>
        <Skeleton width="25%" height={20} animate={animate} />
        <Skeleton width="15%" height={20} animate={animate} />
      </CardFrame.Section>
    </CardFrame>
  );
};

/**
 * The text column stretches to the height of the row beside the picture. Its foot grows into what
 * the bars of 38, 14 and 14 and the gaps leave over, which puts the last bar at the bottom.
 */
const LoadingSmallCard = ({ animate }: { animate: boolean }) => {
  const card = useVantileStyles(smallCardStylesConfig);
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');

  return (
    <CardFrame accessibilityLabel={translateRaw('common.loading-small-card')} style={card.container}>
      <CardFrame.Section>
        <CardFrame.HStack>
          <Skeleton {...SMALL_IMAGE} animate={animate} />
          <CardFrame.VStack style={styles.smallTexts}>
            <Skeleton width="100%" height={38} animate={animate} />
            <Skeleton width="100%" height={14} animate={animate} />
            <Skeleton width="100%" height={14} animate={animate} />
            <View style={styles.smallFoot}>
              <Skeleton width={80} height={20} animate={animate} />
            </View>
          </CardFrame.VStack>
        </CardFrame.HStack>
      </CardFrame.Section>
    </CardFrame>
  );
};

/** A placeholder while products load. */
export const Loading = ({ size, animate = true }: { size: ProductCardSize; animate?: boolean }) => {
  // Both sizes return, so `size` has narrowed to `never` by the default branch.
  switch (size) {
    case 'large':
      return <LoadingLargeCard animate={animate} />;
    case 'small':
      return <LoadingSmallCard animate={animate} />;
    default:
      return assertNever(size);
  }
};
