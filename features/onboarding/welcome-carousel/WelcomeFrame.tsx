/*
 * Lays out the welcome screen around the pages that its caller passes in, and connects the three
 * controls to what they open. The country selector stays inside the app and navigates within the
 * onboarding stack. Sign-up and log-in leave it: they send an event to the host and swallow a
 * rejection. Every press is handed to analytics first and acts afterwards.
 */
import { Button, createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { TracerHandle } from '@libs/tracing/getTracer';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { type OnboardingStackParamsList, OnboardingStackRoutes } from '../routes';
import { CountrySelectorCTA } from './CountrySelectorCTA';
import { triggerNavigateToLogIn, triggerNavigateToSignUp } from './hostEvents';
import { useWelcomeCarouselAnalytics } from './useWelcomeCarouselAnalytics';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  header: { minHeight: 48 },
  content: { flex: 1 },
  buttons: { gap: 'global.spacing.sm1', padding: 'global.spacing.sm2' },
});

export interface WelcomeCarouselProps {
  showCountrySelector: boolean;
}

interface Props extends WelcomeCarouselProps {
  /** Traces the presses on "Sign up" and "Log in". */
  createEventSpan?: TracerHandle['createEventSpan'];
  onLayout?: ViewProps['onLayout'];
  testID: string;
  children: ReactNode;
}

// If the host doesn't open its flow, the guest can press again.
const open = (flow: () => Promise<unknown>) => void flow().catch(() => undefined);

/** What both versions have around their pages: the market above, the buttons for sign-up and log-in below. */
export const WelcomeFrame = ({ showCountrySelector, createEventSpan, onLayout, testID, children }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('onboarding2');
  const navigation = useNavigation<NavigationProp<OnboardingStackParamsList>>();
  // Calling this hook also reports that the screen has opened, once for each mount. A second call
  // in a child of this frame would report the same opening again.
  const { trackSignupClick, trackLoginClick, trackCountrySelectorCTAClick } = useWelcomeCarouselAnalytics();

  const openCountries = () => {
    trackCountrySelectorCTAClick();
    navigation.navigate(OnboardingStackRoutes.CountrySelection);
  };
  const signUp = () => {
    // Without a tracer no span is created, but the press is still tracked and the flow still
    // opens.
    createEventSpan?.(SPAN_KEYS.ONBOARDING_SIGNUP);
    trackSignupClick();
    open(triggerNavigateToSignUp);
  };
  const logIn = () => {
    createEventSpan?.(SPAN_KEYS.ONBOARDING_LOGIN);
    trackLoginClick();
    open(triggerNavigateToLogIn);
  };

  // The header has a minimum height of its own, so it still takes up 48 when the country selector
  // is hidden. The content in the middle grows and keeps the buttons at the bottom.
  return (
    <SafeAreaView style={styles.screen} onLayout={onLayout} testID={testID}>
      <View style={styles.header}>{showCountrySelector && <CountrySelectorCTA onPress={openCountries} />}</View>
      <View style={styles.content}>{children}</View>
      <View style={styles.buttons}>
        <Button fullWidth onPress={signUp} testID="onboarding-signup">
          {translateRaw('onboarding2.button.signup')}
        </Button>
        <Button fullWidth variant="secondary" onPress={logIn} testID="onboarding-login">
          {translateRaw('onboarding2.button.logIn')}
        </Button>
      </View>
    </SafeAreaView>
  );
};
