import { createStylesConfig, InputField, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { TEST_IDS } from '../testIds';

const stylesConfig = createStylesConfig({
  benefit: { color: 'alias.color.positive.border.default' },
  error: { color: 'alias.color.messages.background.error.strong' },
});

interface Props {
  value: string;
  onChange: (code: string) => void;
  isValid: boolean;
  isLoading: boolean;
  benefitText?: string;
  error?: string;
}

export const PromoCodeInput = ({ value, onChange, isValid, isLoading, benefitText, error }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('reactivation');
  const result = error ? 'negative' : isValid && 'positive';

  return (
    <View>
      <InputField
        label={translateRaw('settings.giftsDiscount.enterCode')}
        value={value}
        onChangeText={onChange}
        state={(!isLoading && result) || 'default'}
        trailingIcon={isValid ? 'CircleCheckmarkOutline24' : undefined}
        backgroundColor="global.color.white"
        autoCapitalize="characters"
        autoCorrect={false}
        autoFocus
        testID={TEST_IDS.PROMO_CODE_INPUT}
      />
      {error && (
        <Text
          type="body-sm-regular"
          accessibilityLiveRegion="polite"
          style={styles.error}
          testID="promo-code-input-error-text"
        >
          {error}
        </Text>
      )}
      {benefitText && !error && (
        <Text type="body-sm-regular" style={styles.benefit} testID={TEST_IDS.PROMO_CODE_BENEFIT_TEXT}>
          {benefitText}
        </Text>
      )}
    </View>
  );
};
