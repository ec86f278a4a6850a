import { AuthGuard } from '@app/auth-guard/AuthGuard';
import { useDeepLinkReady } from '@app/links/useDeepLinkReady';
import type { HostStackProps } from '@app/navigation/HostStackProps';
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { useNavigationBarManager } from '@app/navigation/useNavigationBarManager';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import { linkingConfig } from '@shop/navigation/storeLinks';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { StoreModals } from '@shop/store-modals/StoreModals';
import { createStoreStackScreens } from './createStoreStackScreens';

type Props = HostStackProps<StoreStackParamsList>;

const Stack = createNativeStackNavigator<StoreStackParamsList, StackNavigatorIDs.Store>();

const { Storefront, ProductDetails, Cart, Promotion, OrderConfirmation } = StoreStackRoutes;
const screensToHideNavBar = [ProductDetails, Cart, Promotion, OrderConfirmation];

const Screens = ({ initialRouteName, ...initialProps }: Props) => {
  useNavigationBarManager({ screensToHideNavBar });
  useDeepLinkReady({ waitForPlan: false });

  return (
    <TracingProvider moduleType="stack" moduleName="store" squad="storefront">
      <Stack.Navigator
        id={StackNavigatorIDs.Store}
        initialRouteName={initialRouteName || Storefront}
        screenOptions={{ headerShown: false }}
      >
        {createStoreStackScreens({ Stack, initialProps })}
      </Stack.Navigator>
    </TracingProvider>
  );
};

const StoreStackWithModals = (props: Props) => (
  <AuthGuard stackName="store">
    <Screens {...props} />
    <StoreModals />
  </AuthGuard>
);

/** The weekly store: the root that the host mounts to have the customer choose meals. */
export const StoreStack = withNavigationEntryProvider(StoreStackWithModals, linkingConfig, {
  appConfig: ['locale', 'country', 'brand', 'baseUrl'],
});
