/*
 * Registers the cookbook's screens in one native stack, inside a tracing provider that labels them
 * as one module. The exported component wraps this stack in the entry provider together with the
 * link configuration. Whoever mounts it may choose the first screen.
 */
import { useDeepLinkReady } from '@app/links/useDeepLinkReady';
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { CookbookFaqScreen } from './CookbookFaqScreen';
import { linkingConfig } from './cookbookLinks';
import { RecipeDetailScreen } from './detail/RecipeDetailScreen';
import { EditRecipeScreen } from './edit/EditRecipeScreen';
import { SocialRecipeBridgeScreen } from './list/SocialRecipeBridgeScreen';
import { type SocialRecipeBridgeStackParamsList, SocialRecipeBridgeStackRoutes } from './routes';

/**
 * The second type argument fixes the navigator's id, so `Stack.Navigator` below has to be given
 * this same `id`.
 */
const Stack = createNativeStackNavigator<SocialRecipeBridgeStackParamsList, StackNavigatorIDs.SocialRecipeBridge>();

const { SocialRecipeBridge, CookbookFaq, RecipeDetail, EditRecipe } = SocialRecipeBridgeStackRoutes;

interface Props {
  /**
   * If left out, the stack starts with the first screen listed below, `SocialRecipeBridge`.
   */
  initialRouteName?: SocialRecipeBridgeStackRoutes;
}

/**
 * Editing alone switches off the menu that a long press on the iOS back button opens, from which
 * one could jump over several screens at once.
 */
const Screens = ({ initialRouteName }: Props) => {
  useDeepLinkReady({ waitForPlan: false });
  return (
    <TracingProvider moduleType="stack" moduleName="social-recipe-bridge" squad="client-platform">
      <Stack.Navigator
        id={StackNavigatorIDs.SocialRecipeBridge}
        initialRouteName={initialRouteName}
        screenOptions={{ headerShown: true }}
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
