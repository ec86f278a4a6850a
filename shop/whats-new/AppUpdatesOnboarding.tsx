import { useT9n } from '@libs/i18n/useT9n';
import { Modal } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OnboardingSlides } from './OnboardingSlides';
import { TEST_IDS } from './testIds';
import { useContent } from './useContent';
import { useShouldShowAppOnboarding } from './useShouldShowAppOnboarding';

/** Shows what is new in the app, once on a device. */
export const AppUpdatesOnboarding = () => {
  const { showOnboarding, markAsShown } = useShouldShowAppOnboarding();
  const { isEnabled, steps, ...labels } = useContent();
  const { translateRaw } = useT9n('apponboarding');
  const [first] = steps;
  if (!isEnabled || !first) return null;

  return (
    <Modal
      animationType="slide"
      visible={showOnboarding}
      accessibilityLabel={translateRaw(first.title)}
      testID={TEST_IDS.APP_UPDATES_MODAL}
    >
      <SafeAreaProvider>
        <OnboardingSlides {...labels} steps={steps} onClose={markAsShown} />
      </SafeAreaProvider>
    </Modal>
  );
};
