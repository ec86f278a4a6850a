import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { InboxScreen } from './inbox/InboxScreen';
import { NotificationsOptIn } from './notifications-opt-in/NotificationsOptIn';
import { type CommsStackParamsList, CommsStackRoutes } from './routes';

const Stack = createNativeStackNavigator<CommsStackParamsList, StackNavigatorIDs.Comms>();

interface Props {
  initialRouteName?: CommsStackRoutes;
}

const Screens = ({ initialRouteName }: Props) => (
  <TracingProvider moduleType="stack" moduleName="comms" squad="crm-engine">
    <Stack.Navigator
      id={StackNavigatorIDs.Comms}
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name={CommsStackRoutes.NotificationsOptIn} getComponent={() => NotificationsOptIn} />
      <Stack.Screen name={CommsStackRoutes.Inbox} getComponent={() => InboxScreen} />
    </Stack.Navigator>
  </TracingProvider>
);

/** The question before notifications, and the inbox. The host picks the screen. */
export const CommsStack = withNavigationEntryProvider(Screens);
