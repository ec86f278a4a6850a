import { ScreenState } from '@app/screen-state/ScreenState';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { CookbookRecipeDetailViewedEvent } from '../analytics/cookbookEvents';
import { DETAIL_SCREEN_NAME as screenName } from '../analytics/screenNames';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import { useRecipeDetail } from '../data/recipeQueries';
import type { ExternalRecipe } from '../data/recipeSchemas';
import { RecipeDeletion } from '../deletion/RecipeDeletion';
import { RecipeError } from '../LoadingError';
import type { SocialRecipeBridgeStackParamsList, SocialRecipeBridgeStackRoutes } from '../routes';
import { RecipeContent } from './RecipeContent';
import { useDetailHeader } from './useDetailHeader';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.alternative' },
});

type Route = RouteProp<SocialRecipeBridgeStackParamsList, SocialRecipeBridgeStackRoutes.RecipeDetail>;

/** Milliseconds between the deletion and the return to the list. */
const RETURN_DELAY = 500;

const useReturnAfterDeletion = () => {
  const navigation = useNavigation();
  const [isDeleted, setIsDeleted] = useState(false);
  useEffect(() => {
    if (!isDeleted) return;
    const timer = setTimeout(() => navigation.goBack(), RETURN_DELAY);
    return () => clearTimeout(timer);
  }, [isDeleted, navigation]);
  return () => setIsDeleted(true);
};

const useTrackRecipeView = (recipe: ExternalRecipe | undefined) => {
  const track = useTrackCookbookEvent();
  const trackView = useEffectEvent(({ id: recipeId, title: recipeTitle }: ExternalRecipe) =>
    track(CookbookRecipeDetailViewedEvent({ screenName, recipeId, recipeTitle, sourcePlatform: 'unknown' })),
  );
  useEffect(() => {
    if (recipe) trackView(recipe);
  }, [recipe]);
};

/** One saved recipe, to cook from. */
export const RecipeDetailScreen = () => {
  const styles = useVantileStyles(stylesConfig);
  const { params } = useRoute<Route>();
  const isFocused = useIsFocused();
  const { data: recipe, isLoading, isError, error, refetch } = useRecipeDetail(params?.recipeId);
  // A recipe that can't be read anew may have been deleted on another phone.
  const hasFailed = isError || (!isLoading && !recipe);
  const hasId = Boolean(params?.recipeId);
  useEffect(() => {
    if (isFocused && hasId) void refetch({ cancelRefetch: false });
  }, [isFocused, hasId, refetch]);
  useDetailHeader(recipe);
  useTrackRecipeView(recipe);
  const returnToList = useReturnAfterDeletion();

  return (
    <View style={styles.screen}>
      {isLoading && <ScreenState isLoading testID="recipe-detail-loading" />}
      {hasFailed && <RecipeError error={error} onRetry={refetch} />}
      {recipe && !hasFailed && <RecipeContent recipe={recipe} />}
      <RecipeDeletion screenName={screenName} onDeleteSuccess={returnToList} />
    </View>
  );
};
