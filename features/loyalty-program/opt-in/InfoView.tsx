import { createStylesConfig, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { Illustration } from '../Illustration';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 'global.spacing.sm2', paddingHorizontal: 'global.spacing.sm2' },
  column: { flex: 1, alignItems: 'center', gap: 'global.spacing.xs' },
  text: { textAlign: 'center' },
});

/** What the longest word needs at normal text size. Where two columns would be narrower, one stands below the other. */
const COLUMN_WIDTH = 130;

export const InfoView = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('loyaltyProgram');
  const column = [styles.column, { flexBasis: COLUMN_WIDTH * useFontScale() }];
  return (
    <View style={styles.row} testID="info-view-container">
      <View style={column} testID="info-view-section-1">
        <Illustration name="LoyaltyMeal24" testID="info-view-leading-image" />
        <Text style={styles.text} testID="info-view-subtitle-1">
          {translateRaw('loyaltyProgram.hub.onboarding.item1.description')}
        </Text>
      </View>
      <View style={column} testID="info-view-section-2">
        <Illustration name="LoyaltyGift24" testID="info-view-trailing-image" />
        <Text style={styles.text} testID="info-view-subtitle-2">
          {translateRaw('loyaltyProgram.hub.onboarding.item2.description')}
        </Text>
      </View>
    </View>
  );
};
