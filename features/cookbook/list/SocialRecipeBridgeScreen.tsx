import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AddRecipeLinkDrawer } from '../add-link/AddRecipeLinkDrawer';
import { getIsLoading, useAddRecipeLinkStore } from '../add-link/useAddRecipeLinkStore';
import { useAddRecipeLinkWithAPI } from '../add-link/useAddRecipeLinkWithAPI';
import { useSaveFromDrawer } from '../add-link/useSaveFromDrawer';
import { CookbookAddRecipeClickEvent, CookbookLearnMoreClickEvent } from '../analytics/cookbookEvents';
import { LIST_SCREEN_NAME } from '../analytics/screenNames';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import { useGetExternalRecipesInfinite } from '../data/recipeQueries';
import { RecipeDeletion } from '../deletion/RecipeDeletion';
import { useRecipeDeletionActions } from '../deletion/useRecipeDeletionStore';
import { CookbookMenuDrawer } from '../menu/CookbookMenuDrawer';
import type { Point } from '../menu/placeMenu';
import { type SocialRecipeBridgeStackParamsList, SocialRecipeBridgeStackRoutes } from '../routes';
import { useSaveSharedURLs } from '../shared-urls/useSaveSharedURLs';
import { EmptyCookbook } from './EmptyCookbook';
import { RecipeList } from './RecipeList';
import { useListHeader } from './useListHeader';
import { useLoadMore } from './useLoadMore';
import { useOpenRecipe } from './useOpenRecipe';
import { useTrackScreenView } from './useTrackScreenView';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
});

type Navigation = NativeStackNavigationProp<SocialRecipeBridgeStackParamsList>;

const { showDrawer, hideDrawer } = useAddRecipeLinkStore.getState();

const Content = () => {
  const styles = useVantileStyles(stylesConfig);
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const track = useTrackCookbookEvent();
  const isDrawerVisible = useAddRecipeLinkStore((store) => store.isDrawerVisible);
  const isSaving = useAddRecipeLinkStore(({ saveState }) => getIsLoading(saveState));
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [menuAnchor, setMenuAnchor] = useState<Point>();

  const list = useGetExternalRecipesInfinite();
  const { refetch } = list;
  const recipes = list.data?.pages.flatMap(({ data }) => data) ?? [];
  const isEmpty = recipes.length === 0;
  useEffect(() => {
    if (isFocused) void refetch({ cancelRefetch: false });
  }, [isFocused, refetch]);
  useTrackScreenView(list.isLoading, recipes.length);

  const { saveRecipeLink } = useAddRecipeLinkWithAPI();
  const saveFromDrawer = useSaveFromDrawer(saveRecipeLink);
  useSaveSharedURLs(saveRecipeLink);

  const addRecipe = (entryPoint: string) => {
    track(CookbookAddRecipeClickEvent({ screenName: LIST_SCREEN_NAME, entryPoint }));
    showDrawer();
  };
  const learnMore = () => {
    track(CookbookLearnMoreClickEvent({ screenName: LIST_SCREEN_NAME, entryPoint: 'empty_state' }));
    navigation.navigate(SocialRecipeBridgeStackRoutes.CookbookFaq);
  };
  useListHeader((anchor) => {
    hideDrawer();
    setMenuAnchor(anchor);
    setIsMenuOpen(true);
  });
  const openRecipe = useOpenRecipe();
  const { loadMore, isLoadingMore } = useLoadMore(list, recipes.length);
  const { initiateDelete } = useRecipeDeletionActions();

  return (
    <View style={styles.screen}>
      {isEmpty ? (
        <EmptyCookbook
          list={list}
          isSaving={isSaving}
          onSaveRecipePress={() => addRecipe('empty_state')}
          onLearnMorePress={learnMore}
        />
      ) : (
        <RecipeList
          recipes={recipes}
          onRecipePress={openRecipe}
          onDelete={initiateDelete}
          onEndReached={loadMore}
          isFetchingNextPage={isLoadingMore}
          isCreatingRecipe={isSaving}
        />
      )}
      <AddRecipeLinkDrawer
        visible={isDrawerVisible}
        onDismiss={hideDrawer}
        onSave={saveFromDrawer}
        entryPoint="header"
      />
      <CookbookMenuDrawer
        visible={isMenuOpen}
        onDismiss={() => setIsMenuOpen(false)}
        onSaveRecipeLink={() => addRecipe('header')}
        onLearnMore={learnMore}
        screenName={LIST_SCREEN_NAME}
        anchorPosition={menuAnchor}
      />
      <RecipeDeletion screenName={LIST_SCREEN_NAME} />
    </View>
  );
};

/** The saved recipes, and the ways to save another one. */
export const SocialRecipeBridgeScreen = () => (
  <DefaultScreenProvider moduleType="screen" moduleName="social-recipe-bridge" squad="client-platform">
    <Content />
  </DefaultScreenProvider>
);
