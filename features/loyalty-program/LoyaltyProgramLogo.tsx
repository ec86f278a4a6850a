import { BrandIcon, createStylesConfig, speakForChildren, Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';

const NAME = 'Rewards';

const stylesConfig = createStylesConfig({
  logo: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xs' },
  mark: { width: 32, height: 32 },
});

/** The programme's mark and name, which all brands share. */
export const LoyaltyProgramLogo = () => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View {...speakForChildren(NAME)} style={styles.logo} testID="loyalty-program-logo">
      <BrandIcon brandIcon="LoyaltySubmark24" accessible={false} style={styles.mark} />
      <Text type="headline-md" accessible={false}>
        {NAME}
      </Text>
    </View>
  );
};
