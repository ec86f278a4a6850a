/*
 * Sets up the stack for guests, with the country selection and the welcome pages. The host's props
 * choose the first screen and carry the country params, which become the initial params of both
 * screens and reach them as route.params. The entry provider wraps the whole stack and is told
 * which fields of the app configuration it needs.
 */
import type { HostStackProps } from '@app/navigation/HostStackProps';
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { CountrySelection } from './CountrySelection';
import { type OnboardingStackParamsList, OnboardingStackRoutes } from './routes';
import { useCountrySelectionHeaderScreenOptions } from './useCountrySelectionHeaderScreenOptions';
import { WelcomeCarousel } from './WelcomeCarousel';

/**
 * Made once, outside the component: a navigator created during render would be a new type each
 * time and lose its state.
 */
const Stack = createNativeStackNavigator<OnboardingStackParamsList, StackNavigatorIDs.Onboarding>();

/** The host hands the list of markets to the country selection; the welcome pages read it too. */
const Screens = ({
  initialRouteName,
  CountrySelection: countryParams,
}: Omit<HostStackProps<OnboardingStackParamsList>, OnboardingStackRoutes.WelcomeCarousel>) => {
  const headerOptions = useCountrySelectionHeaderScreenOptions();

  // A screen's own options win over screenOptions, so headerOptions can bring back the header that
  // the stack hides. The presentation follows the spread and so has the last word; without one
  // from the host it is a full-screen modal.
  return (
    <TracingProvider moduleType="stack" moduleName="onboarding" squad="conversions-mobile">
      <Stack.Navigator
        id={StackNavigatorIDs.Onboarding}
        initialRouteName={initialRouteName}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen
          name={OnboardingStackRoutes.CountrySelection}
          getComponent={() => CountrySelection}
          initialParams={countryParams}
          options={{ ...headerOptions, presentation: countryParams?.screenPresentation ?? 'fullScreenModal' }}
        />
        <Stack.Screen
          name={OnboardingStackRoutes.WelcomeCarousel}
          getComponent={() => WelcomeCarousel}
          initialParams={countryParams}
        />
      </Stack.Navigator>
    </TracingProvider>
  );
};

/** What customers see before they have an account: the root that the host mounts for guests. */
export const OnboardingStack = withNavigationEntryProvider(Screens, undefined, {
  appConfig: ['locale', 'country', 'baseUrl', 'brand'],
});
