import { useT9n } from '@libs/i18n/useT9n';
import type { useGetExternalRecipesInfinite } from '../data/recipeQueries';
import { LoadingError } from '../LoadingError';
import { EmptyStateView } from './EmptyStateView';
import { InitialLoading } from './InitialLoading';

interface Props {
  list: ReturnType<typeof useGetExternalRecipesInfinite>;
  isSaving: boolean;
  onSaveRecipePress: () => void;
  onLearnMorePress: () => void;
}

/** Stands where no recipe can be shown. Only an answer without any means that the customer has none. */
export const EmptyCookbook = ({ list: { data, isLoading, refetch }, isSaving, ...ways }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  if (isLoading || isSaving) return <InitialLoading />;
  if (data) return <EmptyStateView {...ways} />;
  return (
    <LoadingError
      title={translateRaw(
        'social-recipe-bridge.screen.list.loading-error',
        undefined,
        'Your recipes couldn’t be loaded. Please check your internet connection and try again.',
      )}
      onRetry={refetch}
    />
  );
};
