/*
 * Sets up the navigation stack of the profile area with three screens: the profile, the country
 * selection as a modal, and a web page. The host decides which screen comes first and may supply
 * starting parameters for the first two, which are picked out by route name. The exported stack is
 * wrapped in the entry provider.
 */
import type { HostStackProps } from '@app/navigation/HostStackProps';
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { useT9n } from '@libs/i18n/useT9n';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { CountrySelection } from '../onboarding/CountrySelection';
import { useCountrySelectionHeaderScreenOptions } from '../onboarding/useCountrySelectionHeaderScreenOptions';
import { Profile } from './Profile';
import { type ProfileStackParamsList, ProfileStackRoutes } from './routes';
import { Webview } from './Webview';

const Stack = createNativeStackNavigator<ProfileStackParamsList, StackNavigatorIDs.Profile>();

/**
 * The web page is left out, so the host cannot supply its parameters this way; they have to come
 * with the navigation to it.
 */
type Props = Omit<HostStackProps<ProfileStackParamsList>, ProfileStackRoutes.Webview>;

/**
 * After the route name is taken out, the remaining props are keyed by route name, which is what
 * the lookups below rely on.
 */
const Screens = ({ initialRouteName, ...initialParams }: Props) => {
  const { translateRaw } = useT9n('profile');
  const countrySelectionHeader = useCountrySelectionHeaderScreenOptions();

  // An empty route name falls back to the profile as well. 'getComponent' returns the same
  // component each time, so the new arrow function on each render does not remount a screen. For
  // the modal, 'presentation' stands after the spread and therefore overrides one set in the
  // shared header options.
  return (
    <TracingProvider moduleType="stack" moduleName="profile" squad="conversions-mobile">
      <Stack.Navigator id={StackNavigatorIDs.Profile} initialRouteName={initialRouteName || ProfileStackRoutes.Profile}>
        <Stack.Screen
          name={ProfileStackRoutes.Profile}
          getComponent={() => Profile}
          initialParams={initialParams[ProfileStackRoutes.Profile]}
          options={{ title: translateRaw('profile.screen.header.title') }}
        />
        <Stack.Screen
          name={ProfileStackRoutes.CountrySelection}
          getComponent={() => CountrySelection}
          initialParams={initialParams[ProfileStackRoutes.CountrySelection]}
          options={{ ...countrySelectionHeader, presentation: 'modal' }}
        />
        <Stack.Screen
          name={ProfileStackRoutes.Webview}
          getComponent={() => Webview}
          options={({ route }) => ({ title: route.params.title })}
        />
      </Stack.Navigator>
    </TracingProvider>
  );
};

/** The customer's account area; guests find help and the markets there. */
export const ProfileStack = withNavigationEntryProvider(Screens);
