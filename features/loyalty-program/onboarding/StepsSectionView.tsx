import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import type { IllustrationName } from '../Illustration';
import { StepView } from './StepView';

const stylesConfig = createStylesConfig({ steps: { gap: 'global.spacing.md1' } });

const illustrations: IllustrationName[] = ['LoyaltyMeal24', 'LoyaltyMedal24', 'LoyaltyGift24'];

export const StepsSectionView = () => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.steps}>
      {illustrations.map((illustration, index) => (
        <StepView key={illustration} stepNumber={String(index + 1)} illustration={illustration} />
      ))}
    </View>
  );
};
