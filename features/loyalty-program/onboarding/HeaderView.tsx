import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { LoyaltyProgramLogo } from '../LoyaltyProgramLogo';

const stylesConfig = createStylesConfig({ column: { alignItems: 'flex-start', gap: 'global.spacing.sm1' } });

export const HeaderView = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('loyaltyProgram');
  return (
    <View style={styles.column}>
      <LoyaltyProgramLogo />
      <Text type="headline-lg" testID="header-view-greeting">
        {translateRaw('loyaltyProgram.hub.onboarding.page2.greeting')}
      </Text>
      <Text testID="header-view-heading">{translateRaw('loyaltyProgram.hub.onboarding.page2.heading')}</Text>
    </View>
  );
};
