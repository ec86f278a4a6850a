import type { HostStackProps } from '@app/navigation/HostStackProps';
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { LoyaltyOnboardingScreen } from './LoyaltyOnboardingScreen';
import { LoyaltyOptInScreen } from './LoyaltyOptInScreen';
import { type LoyaltyProgramStackParamsList, LoyaltyProgramStackRoutes } from './routes';
import { WebviewScreen } from './WebviewScreen';

const Stack = createNativeStackNavigator<LoyaltyProgramStackParamsList, StackNavigatorIDs.LoyaltyProgram>();

const { LoyaltyOptIn, LoyaltyOnboarding, TermsAndConditions, PrivacyPolicy } = LoyaltyProgramStackRoutes;

const pageOptions: NativeStackNavigationOptions = { presentation: 'transparentModal', animation: 'slide_from_bottom' };
const getWebviewScreen = () => WebviewScreen;

type Props = Pick<
  HostStackProps<LoyaltyProgramStackParamsList>,
  'initialRouteName' | LoyaltyProgramStackRoutes.LoyaltyOptIn
>;

const Screens = ({ initialRouteName, LoyaltyOptIn: optInParams }: Props) => (
  <Stack.Navigator
    id={StackNavigatorIDs.LoyaltyProgram}
    initialRouteName={initialRouteName}
    screenOptions={{ headerShown: false }}
  >
    <Stack.Screen name={LoyaltyOptIn} getComponent={() => LoyaltyOptInScreen} initialParams={optInParams} />
    <Stack.Screen name={LoyaltyOnboarding} getComponent={() => LoyaltyOnboardingScreen} />
    <Stack.Screen name={TermsAndConditions} getComponent={getWebviewScreen} options={pageOptions} />
    <Stack.Screen name={PrivacyPolicy} getComponent={getWebviewScreen} options={pageOptions} />
  </Stack.Navigator>
);

/** Invites a customer to the brand's loyalty programme. The host closes it when it is told to. */
export const LoyaltyProgramStack = withNavigationEntryProvider(Screens);
