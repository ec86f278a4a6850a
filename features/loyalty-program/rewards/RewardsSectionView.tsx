import { Carousel, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useWindowDimensions, View } from 'react-native';
import { RewardCard } from './RewardCard';
import { usePotentialRewards } from './usePotentialRewards';

const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.sm2' },
  title: { paddingHorizontal: 'global.spacing.sm2' },
  cards: { paddingHorizontal: 'global.spacing.sm2' },
  card: { flex: 1 },
});

const CAROUSEL_DIMENSIONS = { SCREEN_WIDTH_RATIO: 0.8, MAX_ITEM_WIDTH: 500 } as const;

/** Leaves a part of the next card in sight on phones, and keeps cards from growing too wide on tablets. */
export const calculateItemWidth = (windowWidth: number) => {
  const { SCREEN_WIDTH_RATIO, MAX_ITEM_WIDTH } = CAROUSEL_DIMENSIONS;
  const width = windowWidth * SCREEN_WIDTH_RATIO;
  return Number.isNaN(width) ? MAX_ITEM_WIDTH : Math.min(width, MAX_ITEM_WIDTH);
};

interface Props {
  /** Heads the rewards as what anybody can earn. Otherwise, they are headed as what the customer gets next. */
  isRewardStatic: boolean;
  isFoodBasedStructure?: boolean;
}

export const RewardsSectionView = ({ isRewardStatic, isFoodBasedStructure = false }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('loyaltyProgram');
  const rewards = usePotentialRewards({ isFoodBasedStructure });
  const itemWidth = calculateItemWidth(useWindowDimensions().width);

  return (
    <View style={styles.section}>
      <Text type="headline-md" style={styles.title}>
        {isRewardStatic
          ? translateRaw('loyaltyProgram.hub.onboarding.possibleBenefits.title')
          : translateRaw('loyaltyProgram.hub.onboarding.upcomingBenefits.title', { count: rewards.length })}
      </Text>
      <Carousel
        data={rewards}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <RewardCard reward={item} style={styles.card} />}
        itemWidth={itemWidth}
        itemGap="components.carousel.spacing.mobile.gap"
        hidePaginationDots
        contentContainerStyle={styles.cards}
      />
    </View>
  );
};
