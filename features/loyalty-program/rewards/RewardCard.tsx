import { Card, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BenefitImage } from './BenefitImage';
import type { PotentialReward } from './usePotentialRewards';

const stylesConfig = createStylesConfig({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.sm1',
    padding: 'global.spacing.sm1',
  },
  texts: { flex: 1, gap: 'global.spacing.xxs' },
  picture: { width: 80, height: 80, flexShrink: 0, borderRadius: 'global.borderRadius.md' },
});

export const RewardCard = ({ reward, style }: { reward: PotentialReward; style?: StyleProp<ViewStyle> }) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <Card.Static variant="rewards" padding="none" style={style}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text type="headline-sm">{reward.title}</Text>
          {reward.subtitle && <Text type="body-sm-regular">{reward.subtitle}</Text>}
        </View>
        <BenefitImage type={reward.type} style={styles.picture} />
      </View>
    </Card.Static>
  );
};
