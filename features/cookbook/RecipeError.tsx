import { useT9n } from '@libs/i18n/useT9n';
import { isNotFound } from '@libs/network/rest/FetchError';
import { LoadingError } from './LoadingError';

/** In place of one recipe. What the error itself has to say is for developers. */
export const RecipeError = ({ error, onRetry }: { error: Error | null; onRetry: () => unknown }) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const title = isNotFound(error)
    ? translateRaw('social-recipe-bridge.screen.recipe-detail.gone', undefined, 'This recipe isn’t in your cookbook')
    : translateRaw(
        'social-recipe-bridge.screen.recipe-detail.loading-error',
        undefined,
        'Failed to load recipe details',
      );
  return <LoadingError title={title} onRetry={onRetry} />;
};
