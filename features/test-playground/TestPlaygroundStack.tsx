import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type TestPlaygroundStackParamsList, TestPlaygroundStackRoutes } from './routes';
import { SignIn } from './SignIn';

const Stack = createNativeStackNavigator<TestPlaygroundStackParamsList, StackNavigatorIDs.TestPlayground>();

interface Props {
  initialRouteName?: TestPlaygroundStackRoutes;
}

const Screens = ({ initialRouteName }: Props) => (
  <Stack.Navigator
    id={StackNavigatorIDs.TestPlayground}
    initialRouteName={initialRouteName}
    screenOptions={{ headerShown: false }}
  >
    <Stack.Screen name={TestPlaygroundStackRoutes.SignIn} getComponent={() => SignIn} />
  </Stack.Navigator>
);

/** For developers: signing in and out, plans, remote content, analytics and the crash screen, on a real device. */
export const TestPlaygroundStack = withNavigationEntryProvider(Screens);
