import { createStylesConfig, Spinner, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { FlatList, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ExternalRecipeListItem } from '../data/recipeSchemas';
import { RecipeCard } from '../recipe-card/RecipeCard';
import { RecipeCardSkeleton } from '../recipe-card/RecipeCardSkeleton';

const stylesConfig = createStylesConfig({
  content: { paddingVertical: 'global.spacing.sm2' },
  // The height is the same with and without the spinner. If it changed, the list would report its end once more after a
  // page that failed, and ask for that page without end.
  footer: { height: 64, justifyContent: 'center' },
});

interface Props {
  recipes: ExternalRecipeListItem[];
  onRecipePress: (recipe: ExternalRecipeListItem) => void;
  onDelete?: (recipe: ExternalRecipeListItem) => void;
  onEndReached?: () => void;
  isFetchingNextPage?: boolean;
  /** Shows a placeholder above the first recipe. */
  isCreatingRecipe?: boolean;
}

export const RecipeList = ({
  recipes,
  onRecipePress,
  onDelete,
  onEndReached,
  isFetchingNextPage = false,
  isCreatingRecipe = false,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <FlatList
      testID="recipe-list"
      data={recipes}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <RecipeCard recipe={item} onPress={onRecipePress} onDelete={onDelete} />}
      ListHeaderComponent={isCreatingRecipe ? <RecipeCardSkeleton /> : null}
      ListFooterComponent={
        <SafeAreaView edges={['bottom']}>
          <View style={styles.footer}>{isFetchingNextPage && <PaginationLoading />}</View>
        </SafeAreaView>
      }
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
};

const PaginationLoading = () => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <Spinner
      testID="pagination-loading"
      accessibilityLabel={translateRaw('social-recipe-bridge.screen.loading.pagination.accessibility')}
    />
  );
};
