import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable, View } from 'react-native';
import { TEST_IDS } from '../testIds';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row' },
  button: {
    flexShrink: 1,
    paddingHorizontal: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.xs',
    borderWidth: 1,
    borderRadius: 'alias.borderRadius.card',
    borderColor: 'global.color.white',
  },
  text: { color: 'global.color.white' },
});

interface Props {
  discountApplied: boolean;
  onPress: () => void;
}

/** Leads to the field for another promo code. */
export const PromoCodeCTA = ({ discountApplied, onPress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('reactivation');
  return (
    <View style={styles.row} testID={TEST_IDS.PROMO_CODE_CTA_CONTAINER}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={styles.button}
        testID={TEST_IDS.PROMO_CODE_CTA_BUTTON}
      >
        <Text type="body-sm-bold" decoration={discountApplied ? 'none' : 'link'} style={styles.text}>
          {discountApplied
            ? translateRaw('homepage.header.inactive_plan.update_promo_code_cta')
            : translateRaw('homepage.header.inactive_plan.insert_promo_code_cta')}
        </Text>
      </Pressable>
    </View>
  );
};
