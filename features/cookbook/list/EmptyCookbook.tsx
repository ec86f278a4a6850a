import { ScreenState } from '@app/screen-state/ScreenState';
import illustration from '@assets/cookbook/empty-state-illustration.webp';
import { Link } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { useGetExternalRecipesInfinite } from '../data/recipeQueries';
import { LoadingError } from '../LoadingError';

interface EmptyStateProps {
  onSaveRecipePress: () => void;
  onLearnMorePress: () => void;
}

const picture = { source: illustration, size: 156 };

const EmptyStateView = ({ onSaveRecipePress, onLearnMorePress }: EmptyStateProps) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <ScreenState
      testID="empty-cookbook"
      picture={picture}
      title={translateRaw('social-recipe-bridge.empty_state.headline')}
      message={translateRaw('social-recipe-bridge.empty_state.body_text')}
      action={{
        label: translateRaw('social-recipe-bridge.empty_state.add_recipe_button'),
        onPress: onSaveRecipePress,
        testID: 'save-recipe-button',
      }}
    >
      <Link onPress={onLearnMorePress} testID="learn-more-link">
        {translateRaw('social-recipe-bridge.empty_state.learn_more_link')}
      </Link>
    </ScreenState>
  );
};

const InitialLoading = () => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <ScreenState
      isLoading
      testID="initial-loading"
      accessibilityLabel={translateRaw('social-recipe-bridge.screen.loading.initial.accessibility')}
    />
  );
};

interface Props extends EmptyStateProps {
  list: ReturnType<typeof useGetExternalRecipesInfinite>;
  isSaving: boolean;
}

/** Stands in for a list without recipes: it may still load, may have failed to, or the customer has saved none. */
export const EmptyCookbook = ({ list: { data, isLoading, refetch }, isSaving, ...emptyState }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  if (isLoading || isSaving) return <InitialLoading />;
  if (data) return <EmptyStateView {...emptyState} />;
  return <LoadingError title={translateRaw('social-recipe-bridge.screen.list.loading-error')} onRetry={refetch} />;
};
