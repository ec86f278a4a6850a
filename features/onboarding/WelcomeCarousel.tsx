/*
 * Chooses between two versions of the welcome carousel by a feature flag, and names the module
 * after the version for error handling. The country selector is offered only when there is a
 * choice: with one country, or no list at all, it is left out.
 */
import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { OnboardingModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { OnboardingStackParamsList, OnboardingStackRoutes } from './routes';
import { WelcomeCarouselV1 } from './welcome-carousel/WelcomeCarouselV1';
import { WelcomeCarouselV2 } from './welcome-carousel/WelcomeCarouselV2';

type Props = NativeStackScreenProps<OnboardingStackParamsList, OnboardingStackRoutes.WelcomeCarousel>;

const useWelcomeCarouselV2 = () =>
  useFeatureIsEnabled(OnboardingModuleFeatureFlagKeys.WELCOME_CAROUSEL_V2_FEATURE_FLAG);

/** Presents the brand to a guest, and leads on to the host's sign-up and log-in. */
export const WelcomeCarousel = ({ route }: Props) => {
  const isV2 = useWelcomeCarouselV2();
  const Version = isV2 ? WelcomeCarouselV2 : WelcomeCarouselV1;
  const moduleName = isV2 ? 'welcome_carousel_v2' : 'welcome_carousel_v1';

  // The key changes with the version, so if the flag flips, the provider and the carousel are
  // mounted afresh instead of keeping state from the other version.
  return (
    <DefaultScreenProvider key={moduleName} moduleType="screen" moduleName={moduleName} squad="conversions-mobile">
      <Version showCountrySelector={(route.params?.countryList?.length ?? 0) > 1} />
    </DefaultScreenProvider>
  );
};
