/*
 * Wraps the snap screen in a stack of its own, without a header and shown as a modal, and adds the
 * providers that an entry point needs through withNavigationEntryProvider.
 */
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SnapOnboardingScreen } from './SnapOnboardingScreen';

enum SnapStackRoutes {
  Onboarding = 'SnapOnboarding',
}

const Stack = createNativeStackNavigator<Record<SnapStackRoutes, undefined>>();

const Screens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, presentation: 'modal' }}>
    <Stack.Screen name={SnapStackRoutes.Onboarding} component={SnapOnboardingScreen} />
  </Stack.Navigator>
);

/** Introduces the app's new "snap" feature. */
export const SnapStack = withNavigationEntryProvider(Screens);
