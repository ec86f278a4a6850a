/*
 * Builds the native header of the country selection: title, brand colours and one button. Android
 * gets the back arrow on the left, and other platforms get "Close" on the right. Both buttons call
 * goBackOrLeave with the navigation object they find around them. It is a hook because theme and
 * texts are read while rendering, so the options follow a change in either.
 */
import { PlatformIs } from '@app/device/PlatformIs';
import { goBackOrLeave } from '@app/navigation/goBackOrLeave';
import { createStylesConfig, Icon, Text, useVantileStyles, useVantileTheme } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform, Pressable } from 'react-native';
import { COUNTRY_SELECTION_TEST_IDS } from './country-selection/constants';

const stylesConfig = createStylesConfig({
  close: { color: 'global.color.white' },
  back: { padding: 'global.spacing.sm1', borderRadius: 'global.borderRadius.circle' },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});

/**
 * Lets a press up to 12 outside the small text count, without making the button larger.
 */
const HIT_SLOP = 12;

/** The native title doesn't grow with the system's texts: a button that did would cover it. */
const FIXED_SIZE = 1;

/** Native headers keep their buttons off the edge by themselves. */
const browserStyle = Platform.select({ web: { marginRight: 16 } });

/**
 * Calls hooks, so the options render it as an element instead of calling it as a function; that
 * way the hooks belong to this component and not to the header.
 */
const HeaderRight = () => {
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
      <Text type="body-sm-regular" maxFontSizeMultiplier={FIXED_SIZE} style={styles.close}>
        {translateRaw('Close')}
      </Text>
    </Pressable>
  );
};

/**
 * Shows only an arrow, so the label is what a screen reader reads out. The padding and the round
 * corners give the pressed background its circle.
 */
const HeaderLeft = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translateRaw('common.back')}
      onPress={() => goBackOrLeave(navigation)}
      style={({ pressed }) => [styles.back, pressed && styles.pressed]}
      testID={COUNTRY_SELECTION_TEST_IDS.backButton}
    >
      <Icon icon="ArrowLeftOutline24" color="global.color.white" />
    </Pressable>
  );
};

/** The header of the country selection, for every stack that mounts it. */
export const useCountrySelectionHeaderScreenOptions = (): NativeStackNavigationOptions => {
  // Screen options take finished values and not design tokens, so colours and fonts are read from
  // the theme here. The native back button is switched off, as it would otherwise stand beside the
  // button chosen below.
  const { alias, global } = useVantileTheme();
  const { translateRaw } = useT9n('country-selection');

  return {
    headerShown: true,
    title: translateRaw('Select your country'),
    headerTitleStyle: {
      fontFamily: global.fontFamily.bodyBold,
      fontSize: global.fontSize.body.bodyL,
      color: global.color.white,
    },
    headerStyle: { backgroundColor: alias.color.brand.background.default },
    headerTintColor: global.color.white,
    headerBackVisible: false,
    ...(PlatformIs.android() ? { headerLeft: () => <HeaderLeft /> } : { headerRight: () => <HeaderRight /> }),
  };
};
