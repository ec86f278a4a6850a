/*
 * Makes simple screens that show the name of their route on a page background, one for each of
 * three routes of the cooking mode.
 */
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { CookingModeStackRoutes } from './routes';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
});

/**
 * The outer call only fixes the name. The function that it returns is the component, so the hooks
 * run when the screen renders, not when the module loads.
 */
const createNamedScreen = (name: CookingModeStackRoutes) => () => {
  const styles = useVantileStyles(stylesConfig);
  const navigation = useNavigation();
  useNavigationHeader({ navigation });

  return (
    <View style={styles.screen}>
      <Text>{name}</Text>
    </View>
  );
};

// Hosts can open these already; so far they show only their names.
export const OrderDetails = createNamedScreen(CookingModeStackRoutes.OrderDetails);
export const PastDeliveries = createNamedScreen(CookingModeStackRoutes.PastDeliveries);
export const RecipeDetails = createNamedScreen(CookingModeStackRoutes.RecipeDetails);
