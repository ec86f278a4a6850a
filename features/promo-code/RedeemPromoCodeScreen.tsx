/*
 * Keeps the typed text and the outcome of the latest press apart. A press checks the text as it is
 * then and replaces the outcome, whose flag picks the banner's test ID and whose message is both
 * shown and given to screen readers. Typing alone leaves the last message standing.
 */
import {
  AccessibilityLiveRegionTextIOS,
  BannerMessage,
  Button,
  createStylesConfig,
  InputField,
  useVantileStyles,
} from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { checkPromoCode } from './checkPromoCode';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.brand.background.default' },
  // A surface of its own: some brands have buttons in the colour of the background.
  content: {
    margin: 'global.spacing.sm2',
    padding: 'global.spacing.sm2',
    gap: 'global.spacing.sm2',
    borderRadius: 'alias.borderRadius.card',
    backgroundColor: 'alias.color.neutral.background.default',
  },
});

/** Tells whether a promo code counts. The check happens on the device; nothing is sent or changed. */
export const RedeemPromoCodeScreen = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('promo-code');
  // Held just as typed, since the check does its own upper-casing: maplejam is accepted, the same
  // word with a blank after it is not.
  const [code, setCode] = useState('');
  // Undefined until the first press, so no banner shows before it.
  const [result, setResult] = useState<ReturnType<typeof checkPromoCode>>();

  // With "handled", a tap on the button counts while the keyboard is open; by default the first
  // tap would only close the keyboard.
  return (
    <SafeAreaView style={styles.screen} testID="redeem-promo-code-screen">
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <InputField
          label={translateRaw('promo-code.label')}
          placeholder={translateRaw('promo-code.placeholder')}
          autoCapitalize="characters"
          value={code}
          onChangeText={setCode}
          testID="promo-code-input"
        />
        {result && (
          <View accessibilityLiveRegion="polite">
            <AccessibilityLiveRegionTextIOS accessibilityLabel={result.message} />
            <BannerMessage testID={result.isAccepted ? 'promo-code-success-message' : 'promo-code-error-message'}>
              {result.message}
            </BannerMessage>
          </View>
        )}
        <Button onPress={() => setResult(checkPromoCode(code, translateRaw))} testID="redeem-promo-code-submit-button">
          {translateRaw('promo-code.submit')}
        </Button>
      </ScrollView>
    </SafeAreaView>
  );
};
