/*
 * Puts a title and two buttons, unsave and edit, into the navigation header of a recipe's detail
 * screen. The hook gets the recipe from its caller and hands it to the buttons through
 * `headerRight`. Unsaving sends a tracking event and passes the recipe on to the deletion actions,
 * while editing opens the edit route.
 */
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { CookbookRecipeUnsaveEvent } from '../analytics/cookbookEvents';
import { DETAIL_SCREEN_NAME as screenName } from '../analytics/screenNames';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import type { ExternalRecipe } from '../data/recipeSchemas';
import { useRecipeDeletionActions } from '../deletion/useRecipeDeletionStore';
import { HeaderButton, headerEdge } from '../HeaderButton';
import { type SocialRecipeBridgeStackParamsList, SocialRecipeBridgeStackRoutes } from '../routes';

const stylesConfig = createStylesConfig({ row: { flexDirection: 'row', gap: 'global.spacing.sm2' } });

/** Until the recipe is there, the buttons do nothing. */
const Buttons = ({ recipe }: { recipe?: ExternalRecipe }) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  // Typed with the stack's parameters, so that the compiler checks the route and its `recipeId` in
  // `edit`.
  const navigation = useNavigation<NativeStackNavigationProp<SocialRecipeBridgeStackParamsList>>();
  const { initiateDelete } = useRecipeDeletionActions();
  const track = useTrackCookbookEvent();

  const unsave = () => {
    if (!recipe) return;
    const { id: recipeId, title: recipeTitle } = recipe;
    track(CookbookRecipeUnsaveEvent({ screenName, recipeId, recipeTitle, fromDetailView: true }));
    initiateDelete(recipe);
  };
  // Only the id travels with the route: the edit screen looks the recipe up by it.
  const edit = () => {
    if (recipe) navigation.navigate(SocialRecipeBridgeStackRoutes.EditRecipe, { recipeId: recipe.id });
  };

  return (
    <View style={[styles.row, headerEdge]}>
      <HeaderButton
        icon="BookmarkOutline24"
        testID="unsave-button"
        onPress={unsave}
        accessibilityLabel={translateRaw('social-recipe-bridge.screen.recipe-detail.unsave-button.accessibility-label')}
        accessibilityHint={translateRaw('social-recipe-bridge.screen.recipe-detail.unsave-button.accessibility-hint')}
      />
      <HeaderButton
        icon="PencilLineOutline24"
        testID="edit-button"
        onPress={edit}
        accessibilityLabel={translateRaw('social-recipe-bridge--recipe-details.accessibility.edit.button')}
      />
    </View>
  );
};

export const useDetailHeader = (recipe: ExternalRecipe | undefined) => {
  const navigation = useNavigation();
  const { translateRaw } = useT9n('social-recipe-bridge');
  const title = translateRaw('social-recipe-bridge.screen.recipe-detail.title');
  // Each render makes a new `headerRight` around the recipe of that render. One kept from the
  // first render would leave the buttons with `undefined` after the recipe has arrived.
  useNavigationHeader({ navigation, options: { title, headerRight: () => <Buttons recipe={recipe} /> } });
};
