import type { HostStackProps } from '@app/navigation/HostStackProps';
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { useT9n } from '@libs/i18n/useT9n';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCountrySelectionHeaderScreenOptions } from '../onboarding/useCountrySelectionHeaderScreenOptions';
import { type ProfileStackParamsList, ProfileStackRoutes } from './routes';

const Stack = createNativeStackNavigator<ProfileStackParamsList, StackNavigatorIDs.Profile>();

const { CountrySelection, Profile, Webview } = ProfileStackRoutes;

type Props = Omit<HostStackProps<ProfileStackParamsList>, ProfileStackRoutes.Webview>;

const Screens = ({ initialRouteName, ...initialParams }: Props) => {
  const { translateRaw } = useT9n('profile');
  const countrySelectionHeader = useCountrySelectionHeaderScreenOptions();

  return (
    <TracingProvider moduleType="stack" moduleName="profile" squad="conversions-mobile">
      <Stack.Navigator id={StackNavigatorIDs.Profile} initialRouteName={initialRouteName || Profile}>
        <Stack.Screen
          name={Profile}
          getComponent={() => require('./Profile').Profile}
          initialParams={initialParams[Profile]}
          options={{ title: translateRaw('profile.screen.header.title', undefined, 'Profile') }}
        />
        <Stack.Screen
          name={CountrySelection}
          getComponent={() => require('../onboarding/CountrySelection').CountrySelection}
          initialParams={initialParams[CountrySelection]}
          options={{ ...countrySelectionHeader, presentation: 'modal' }}
        />
        <Stack.Screen
          name={Webview}
          getComponent={() => require('./Webview').Webview}
          options={({ route }) => ({ title: route.params.title })}
        />
      </Stack.Navigator>
    </TracingProvider>
  );
};

/** The customer's account area; guests find help and the markets there. */
export const ProfileStack = withNavigationEntryProvider(Screens);
