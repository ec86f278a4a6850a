/*
 * Fetches the recipe named in the route, copies it into the edit store and then shows the form.
 * The copying happens in an effect, after a render that already has the recipe, so the form waits
 * until the store's id matches the recipe's. Until then a spinner shows. With no recipe and
 * nothing loading, an error with a retry takes its place.
 */
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { ScreenState } from '@app/screen-state/ScreenState';
import { useT9n } from '@libs/i18n/useT9n';
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useRecipeDetail } from '../data/recipeQueries';
import type { ExternalRecipe } from '../data/recipeSchemas';
import { RecipeError } from '../LoadingError';
import type { SocialRecipeBridgeStackParamsList, SocialRecipeBridgeStackRoutes } from '../routes';
import { EditRecipeForm } from './EditRecipeForm';
import { useEditRecipeId, useEditRecipeStore } from './useEditRecipeStore';

type Route = RouteProp<SocialRecipeBridgeStackParamsList, SocialRecipeBridgeStackRoutes.EditRecipe>;

/**
 * Read once when the module loads, so the effects below needn't name them as dependencies.
 */
const { loadRecipeData, clearForm } = useEditRecipeStore.getState().actions;

/** Fills the form, unless the customer has changed something in it, and empties it when the screen closes. */
const useLoadForm = (recipe: ExternalRecipe | undefined) => {
  // Asks the store at the moment a recipe arrives. Fresh data for the same recipe replaces an
  // untouched form, and a form left from another recipe is overwritten even if it has changes.
  const load = useEffectEvent((loaded: ExternalRecipe) => {
    const { recipeId, hasUnsavedChanges } = useEditRecipeStore.getState();
    if (recipeId !== loaded.id || !hasUnsavedChanges) loadRecipeData(loaded);
  });
  useEffect(() => {
    if (recipe) load(recipe);
  }, [recipe]);
  // `clearForm` is returned and not called: it is the effect's cleanup.
  useEffect(() => clearForm, []);
  const loadedId = useEditRecipeId();
  return recipe !== undefined && loadedId === recipe.id;
};

/** Lets customers correct a saved recipe. */
export const EditRecipeScreen = () => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const { params } = useRoute<Route>();
  const { data: recipe, isLoading, error, refetch } = useRecipeDetail(params?.recipeId);
  const isLoaded = useLoadForm(recipe);
  const title = translateRaw('social-recipe-bridge-edit-recipe.header');
  useNavigationHeader({ navigation: useNavigation(), options: { title } });

  // Comes before the error, so a form that is open stays open even if `error` is set as well.
  if (recipe && isLoaded) return <EditRecipeForm recipeId={recipe.id} />;
  if (recipe || isLoading) return <ScreenState isLoading testID="edit-recipe-loading-spinner" />;
  return <RecipeError error={error} onRetry={refetch} />;
};
