/*
 * Makes the card preview an entry point of its own: a native stack with a single screen and no
 * header, inside the navigation and tracing providers. The props choose the first route and its
 * parameters.
 */
import { StackNavigatorIDs } from '@app/navigation/stackNavigatorIDs';
import { NavigationEntryProvider } from '@app/providers/NavigationEntryProvider';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { CardVariants } from './CardVariants';
import { type ProductCardVariantsStackParamsList, ProductCardVariantsStackRoutes } from './routes';

const Stack = createNativeStackNavigator<ProductCardVariantsStackParamsList, StackNavigatorIDs.ProductCardVariants>();

/**
 * Each route's name is also an optional prop that carries the initial parameters of that route.
 * The component renames its CardVariants prop to initialParams, because the prop would otherwise
 * hide the imported screen of the same name.
 */
interface Props extends Partial<ProductCardVariantsStackParamsList> {
  initialRouteName?: ProductCardVariantsStackRoutes;
}

/** For developers and designers: the product card in all its variants and sizes, on a real device. */
export const ProductCardVariantsStack = ({ initialRouteName, CardVariants: initialParams }: Props) => (
  <NavigationEntryProvider>
    <TracingProvider moduleType="stack" moduleName="product_card_variants" squad="product-details">
      <Stack.Navigator
        id={StackNavigatorIDs.ProductCardVariants}
        initialRouteName={initialRouteName}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen
          name={ProductCardVariantsStackRoutes.CardVariants}
          component={CardVariants}
          initialParams={initialParams}
        />
      </Stack.Navigator>
    </TracingProvider>
  </NavigationEntryProvider>
);
