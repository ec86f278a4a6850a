import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { CookbookRecipeCardClickEvent, CookbookRecipeExternalOpenEvent } from '../analytics/cookbookEvents';
import { LIST_SCREEN_NAME as screenName } from '../analytics/screenNames';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import type { ExternalRecipeListItem } from '../data/recipeSchemas';
import { type SocialRecipeBridgeStackParamsList, SocialRecipeBridgeStackRoutes } from '../routes';
import { openRecipeAddress } from '../webAddress';

/** Opens the recipe here if the service found its content, else the page that it comes from. */
export const useOpenRecipe = () => {
  const navigation = useNavigation<NativeStackNavigationProp<SocialRecipeBridgeStackParamsList>>();
  const track = useTrackCookbookEvent();

  return ({ id: recipeId, url: recipeUrl, source_platform, has_recipe_extracted }: ExternalRecipeListItem) => {
    const source = { screenName, recipeId, sourcePlatform: source_platform };
    track(CookbookRecipeCardClickEvent({ ...source, hasExtraction: has_recipe_extracted }));
    track(CookbookRecipeExternalOpenEvent({ ...source, recipeUrl }));
    if (has_recipe_extracted) navigation.navigate(SocialRecipeBridgeStackRoutes.RecipeDetail, { recipeId });
    else void openRecipeAddress(recipeUrl, screenName);
  };
};
