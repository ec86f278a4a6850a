import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { useT9n } from '@libs/i18n/useT9n';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { CookingSteps } from './CookingSteps';
import { OrderDetails, PastDeliveries, RecipeDetails } from './namedScreens';
import { type CookingModeStackParamsList, CookingModeStackRoutes } from './routes';

const Stack = createNativeStackNavigator<CookingModeStackParamsList, StackNavigatorIDs.CookingMode>();

interface Props {
  initialRouteName?: CookingModeStackRoutes;
}

const Screens = ({ initialRouteName }: Props) => {
  const { translateRaw } = useT9n('cookingMode');
  const withTitle = (screen: string, title: string) => ({
    title: translateRaw(`cookingMode.${screen}.screen.header.title`, undefined, title),
  });

  return (
    <TracingProvider moduleType="stack" moduleName="cooking-mode" squad="conversions-mobile">
      <Stack.Navigator
        id={StackNavigatorIDs.CookingMode}
        initialRouteName={initialRouteName}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen
          name={CookingModeStackRoutes.CookingSteps}
          component={CookingSteps}
          options={withTitle('cookingSteps', 'Cooking steps')}
        />
        <Stack.Screen
          name={CookingModeStackRoutes.OrderDetails}
          component={OrderDetails}
          options={withTitle('orderDetails', 'Order details')}
        />
        <Stack.Screen
          name={CookingModeStackRoutes.PastDeliveries}
          component={PastDeliveries}
          options={withTitle('pastDeliveries', 'Past deliveries')}
        />
        <Stack.Screen
          name={CookingModeStackRoutes.RecipeDetails}
          component={RecipeDetails}
          options={withTitle('recipeDetails', 'Recipe details')}
        />
      </Stack.Navigator>
    </TracingProvider>
  );
};

/** Leads through a recipe step by step. */
export const CookingModeStack = withNavigationEntryProvider(Screens);
