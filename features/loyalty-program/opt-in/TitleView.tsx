import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { LoyaltyProgramLogo } from '../LoyaltyProgramLogo';

const stylesConfig = createStylesConfig({
  column: { alignItems: 'center', gap: 'global.spacing.sm1', paddingHorizontal: 'global.spacing.sm2' },
  title: { textAlign: 'center' },
});

export const TitleView = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('loyaltyProgram');
  return (
    <View style={styles.column} testID="title-view-container">
      <LoyaltyProgramLogo />
      <Text type="headline-lg" style={styles.title} testID="title-view-text">
        {translateRaw('loyaltyProgram.hub.onboarding.page1.subtitle')}
      </Text>
    </View>
  );
};
