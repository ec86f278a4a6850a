import { AuthGuard } from '@app/auth-guard/AuthGuard';
import { useDeepLinkReady } from '@app/links/useDeepLinkReady';
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { linkingConfig } from './deep-links/cookbookLinks';
import { RecipeDetailScreen } from './detail/RecipeDetailScreen';
import { EditRecipeScreen } from './edit/EditRecipeScreen';
import { CookbookFaqScreen } from './faq/CookbookFaqScreen';
import { GuestScreen } from './GuestScreen';
import { SocialRecipeBridgeScreen } from './list/SocialRecipeBridgeScreen';
import { type SocialRecipeBridgeStackParamsList, SocialRecipeBridgeStackRoutes } from './routes';

const Stack = createNativeStackNavigator<SocialRecipeBridgeStackParamsList, StackNavigatorIDs.SocialRecipeBridge>();

const { SocialRecipeBridge, CookbookFaq, RecipeDetail, EditRecipe } = SocialRecipeBridgeStackRoutes;

interface Props {
  initialRouteName?: SocialRecipeBridgeStackRoutes;
}

// One element for good: the screens are drawn anew with each change of their header, which this one sets.
const guestScreen = <GuestScreen />;

const guardScreen = ({ children }: { children: ReactElement }) => (
  <AuthGuard stackName="social-recipe-bridge" fallback={guestScreen}>
    {children}
  </AuthGuard>
);

const Screens = ({ initialRouteName }: Props) => {
  useDeepLinkReady({ waitForPlan: false });
  return (
    <TracingProvider moduleType="stack" moduleName="social-recipe-bridge" squad="client-platform">
      <Stack.Navigator
        id={StackNavigatorIDs.SocialRecipeBridge}
        initialRouteName={initialRouteName}
        screenOptions={{ headerShown: true }}
        screenLayout={guardScreen}
      >
        <Stack.Screen name={SocialRecipeBridge} getComponent={() => SocialRecipeBridgeScreen} />
        <Stack.Screen name={CookbookFaq} getComponent={() => CookbookFaqScreen} />
        <Stack.Screen name={RecipeDetail} getComponent={() => RecipeDetailScreen} />
        <Stack.Screen
          name={EditRecipe}
          getComponent={() => EditRecipeScreen}
          options={{ headerBackButtonMenuEnabled: false }}
        />
      </Stack.Navigator>
    </TracingProvider>
  );
};

/** The recipes that a customer saved from elsewhere. */
export const SocialRecipeBridgeStackWithProvider = withNavigationEntryProvider(Screens, linkingConfig);
