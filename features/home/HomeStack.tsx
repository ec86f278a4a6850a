/*
 * Builds the navigator of the home: its own front screen, a screen for external links and the
 * screens of the store, so that a customer can go from the home to a product or the cart without
 * leaving this root. The exported component wraps it from the outside in: the entry provider with
 * the linking config, then AuthGuard, then tracing, then the navigator with the store's modals
 * beside it.
 */
import { AuthGuard } from '@app/auth-guard/AuthGuard';
import { ExternalLinkScreen, ExternalLinkScreenScreenOptions } from '@app/external-link/ExternalLinkScreen';
import { useDeepLinkReady } from '@app/links/useDeepLinkReady';
import type { HostStackProps } from '@app/navigation/HostStackProps';
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { useNavigationBarManager } from '@app/navigation/useNavigationBarManager';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { Spinner } from '@libs/design-system';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { HomeStackParamsList } from '@shop/navigation/HomeStackParamsList';
import { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { StoreModals } from '@shop/store-modals/StoreModals';
import { RTEHome } from '../ready-to-eat-home/RTEHome';
import { createStoreStackScreens } from '../store/createStoreStackScreens';
import { Homefront } from './Homefront';
import { linkingConfig } from './homeLinks';

type Props = HostStackProps<HomeStackParamsList>;

const Stack = createNativeStackNavigator<HomeStackParamsList, StackNavigatorIDs.Home>();

const { Storefront, ProductDetails, Cart, Promotion, Upsell, OrderConfirmation } = StoreStackRoutes;
/**
 * Homefront isn't in the list: the tests expect no `updateNavbarVisibility` event when the home
 * opens.
 */
const screensToHideNavBar = [ProductDetails, Cart, Promotion, OrderConfirmation, Upsell, Storefront];

/**
 * Both getters stand outside the component, so each render passes the same function on.
 */
const getHomefront = () => Homefront;
const getReadyToEatHome = () => RTEHome;

/**
 * Everything but `initialRouteName` is handed on to the screens of the store as `initialProps`.
 */
const Screens = ({ initialRouteName, ...initialProps }: Props) => {
  useNavigationBarManager({ screensToHideNavBar });
  useDeepLinkReady({ waitForPlan: false });
  const isReadyToEat = useIsReadyToEat();

  // An empty `initialRouteName` falls back to Homefront just like a missing one, because of `||`.
  // The front screen keeps one route name for both variants, so links to it needn't know which of
  // the two is shown.
  return (
    <Stack.Navigator
      id={StackNavigatorIDs.Home}
      initialRouteName={initialRouteName || HomeStackRoutes.Homefront}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name={HomeStackRoutes.Homefront} getComponent={isReadyToEat ? getReadyToEatHome : getHomefront} />
      <Stack.Screen
        name={HomeStackRoutes.ExternalLinkScreen}
        getComponent={() => ExternalLinkScreen}
        options={ExternalLinkScreenScreenOptions}
      />
      {createStoreStackScreens({ Stack, initialProps, slideCartFromRight: true })}
    </Stack.Navigator>
  );
};

/**
 * The modals are a sibling of the navigator, not one of its screens, so they don't depend on which
 * screen is open.
 */
const HomeStackWithModals = (props: Props) => (
  <AuthGuard stackName="home">
    <TracingProvider moduleType="stack" moduleName="home" squad="delivery-satisfaction">
      <Screens {...props} />
      <StoreModals />
    </TracingProvider>
  </AuthGuard>
);

/** The root that the host mounts as a customer's home. The whole store can be reached from it. */
export const HomeStack = withNavigationEntryProvider(
  HomeStackWithModals,
  linkingConfig,
  { appConfig: ['locale', 'country', 'baseUrl', 'brand'] },
  Spinner,
);
