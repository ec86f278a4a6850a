/*
 * Shows a centered headline and a login button that asks the host app to open its own login
 * screen. The profile uses it as the fallback of its first guard, where account details would
 * otherwise stand. It renders nothing while the feature flag for the new guest home is on.
 */
import { ProfileModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { Button, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { Section } from './elements/Section';
import { openHostScreen } from './hostEvents';

const stylesConfig = createStylesConfig({
  prompt: { gap: 'global.spacing.sm1', padding: 'global.spacing.xs' },
  headline: { textAlign: 'center' },
});

/** Stands where signed-in customers see their account. The host's new home for guests has a prompt of its own. */
export const LoginSignup = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('main');
  const hasOtherPrompt = useFeatureIsEnabled(ProfileModuleFeatureFlagKeys.GUEST_HOME_REVAMP);
  // Comes after the hooks, which have to run in the same order whether or not the flag is on.
  if (hasOtherPrompt) return null;

  return (
    <Section>
      <View style={styles.prompt}>
        <Text type="headline-sm" style={styles.headline}>
          {translateRaw('loginSignup')}
        </Text>
        <Button size="sm" fullWidth onPress={() => openHostScreen('triggerNavigateToLogIn')}>
          {translateRaw('login')}
        </Button>
      </View>
    </Section>
  );
};
