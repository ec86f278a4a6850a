import { Carousel, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useWindowDimensions, View } from 'react-native';
import { calculateItemWidth } from './calculateItemWidth';
import { RewardCard } from './RewardCard';
import { usePotentialRewards } from './usePotentialRewards';

const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.sm2' },
  title: { paddingHorizontal: 'global.spacing.sm2' },
  cards: { paddingHorizontal: 'global.spacing.sm2' },
  card: { flex: 1 },
});

interface Props {
  /** The same for everybody, in place of what the customer gets next. */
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
