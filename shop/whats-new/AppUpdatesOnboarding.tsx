/*
 * Joins the two conditions for the news: the content must be enabled with at least one slide, and
 * the device and customer must qualify. Closing the slides by skipping or finishing calls
 * markAsShown, which stores the flag and hides the window.
 */
import { OverlayWindow } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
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
  // Stands below the hooks because React needs the same hooks on every render. The first slide is
  // also required for the window's accessibility label.
  if (!isEnabled || !first) return null;

  return (
    <OverlayWindow
      transparent={false}
      animationType="slide"
      visible={showOnboarding}
      accessibilityLabel={translateRaw(first.title)}
      testID={TEST_IDS.APP_UPDATES_MODAL}
    >
      <OnboardingSlides {...labels} steps={steps} onClose={markAsShown} />
    </OverlayWindow>
  );
};
