import { createStylesConfig, Spinner, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { FlatList } from 'react-native';
import type { ExternalRecipeListItem } from '../data/recipeSchemas';
import { RecipeCard } from '../recipe-card/RecipeCard';
import { RecipeCardSkeleton } from '../recipe-card/RecipeCardSkeleton';

const stylesConfig = createStylesConfig({
  content: { paddingVertical: 'global.spacing.sm2' },
  loading: { alignSelf: 'center', margin: 'global.spacing.sm2' },
});

interface Props {
  recipes: ExternalRecipeListItem[];
  onRecipePress: (recipe: ExternalRecipeListItem) => void;
  onDelete?: (recipe: ExternalRecipeListItem) => void;
  onEndReached?: () => void;
  isFetchingNextPage?: boolean;
  /** The new recipe's place is the first. */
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
      ListFooterComponent={isFetchingNextPage ? <PaginationLoading /> : null}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
};

const PaginationLoading = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <Spinner
      testID="pagination-loading"
      style={styles.loading}
      accessibilityLabel={translateRaw(
        'social-recipe-bridge.screen.loading.pagination.accessibility',
        undefined,
        'Loading next page',
      )}
    />
  );
};
