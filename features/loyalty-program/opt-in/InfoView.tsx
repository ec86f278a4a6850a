import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { Illustration } from '../Illustration';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', gap: 'global.spacing.sm2', paddingHorizontal: 'global.spacing.sm2' },
  column: { flex: 1, alignItems: 'center', gap: 'global.spacing.xs' },
  text: { textAlign: 'center' },
});

export const InfoView = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('loyaltyProgram');
  return (
    <View style={styles.row} testID="info-view-container">
      <View style={styles.column} testID="info-view-section-1">
        <Illustration name="LoyaltyMeal24" testID="info-view-leading-image" />
        <Text style={styles.text} testID="info-view-subtitle-1">
          {translateRaw('loyaltyProgram.hub.onboarding.item1.description')}
        </Text>
      </View>
      <View style={styles.column} testID="info-view-section-2">
        <Illustration name="LoyaltyGift24" testID="info-view-trailing-image" />
        <Text style={styles.text} testID="info-view-subtitle-2">
          {translateRaw('loyaltyProgram.hub.onboarding.item2.description')}
        </Text>
      </View>
    </View>
  );
};
