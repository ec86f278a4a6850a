import { ScreenState } from '@app/screen-state/ScreenState';
import { useT9n } from '@libs/i18n/useT9n';

interface Props {
  title: string;
  onRetry: () => unknown;
}

/** Stands where recipes would, after they failed to load. */
export const LoadingError = ({ title, onRetry }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <ScreenState
      testID="recipe-error"
      title={title}
      titleType="body-md-regular"
      action={{
        label: translateRaw('social-recipe-bridge.screen.recipe-detail.loading-error-button'),
        onPress: () => onRetry(),
        testID: 'retry-button',
      }}
    />
  );
};

/** For a single recipe: says what the error itself says. */
export const RecipeError = ({ error, onRetry }: { error: Error | null; onRetry: () => unknown }) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  const title = error?.message || translateRaw('social-recipe-bridge.screen.recipe-detail.loading-error');
  return <LoadingError title={title} onRetry={onRetry} />;
};
