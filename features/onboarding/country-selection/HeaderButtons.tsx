/*
 * Draws the two buttons of a header with white content: the word "Close" on the right, and an
 * arrow on the left. Both take the navigation object from useNavigation and hand it to
 * goBackOrLeave, so they have to be rendered inside a navigator. Their texts come from different
 * namespaces, country-selection and common.
 */
import { goBackOrLeave } from '@app/navigation/goBackOrLeave';
import { createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import { Platform, Pressable } from 'react-native';
import { COUNTRY_SELECTION_TEST_IDS } from './constants';

const stylesConfig = createStylesConfig({
  close: { color: 'global.color.white' },
  back: { padding: 'global.spacing.sm1', borderRadius: 'global.borderRadius.circle' },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});

/**
 * Widens the touch area by 12 on each side without moving the text or changing the layout.
 */
const HIT_SLOP = 12;

// The native title beside it keeps its size, and a larger button would cover it.
const FIXED = 1;

// A native header keeps its buttons off the edge by itself.
const browserStyle = Platform.select({ web: { marginRight: 16 } });

export const HeaderRight = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('country-selection');
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => goBackOrLeave(navigation)}
      hitSlop={HIT_SLOP}
      style={browserStyle}
    >
      <Text type="body-sm-regular" maxFontSizeMultiplier={FIXED} style={styles.close}>
        {translateRaw('Close')}
      </Text>
    </Pressable>
  );
};

/**
 * An arrow has no text for a screen reader to read, so the label names the button. The darker
 * background lasts only while a finger is down.
 */
export const HeaderLeft = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translateRaw('common.back', undefined, 'Go back')}
      onPress={() => goBackOrLeave(navigation)}
      style={({ pressed }) => [styles.back, pressed && styles.pressed]}
      testID={COUNTRY_SELECTION_TEST_IDS.backButton}
    >
      <Icon icon="ArrowLeftOutline24" color="global.color.white" />
    </Pressable>
  );
};
