import { ScreenState } from '@app/screen-state/ScreenState';
import { useT9n } from '@libs/i18n/useT9n';
import { ZodError } from 'zod';

interface Props {
  error: Error | null;
  onRetry: () => unknown;
}

/** In place of a recipe that can't be had. What a validation has to say is for developers. */
export const LoadingError = ({ error, onRetry }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <ScreenState
      testID="recipe-error"
      title={translateRaw(
        'social-recipe-bridge.screen.recipe-detail.loading-error',
        undefined,
        'Failed to load recipe details',
      )}
      message={error instanceof ZodError ? undefined : error?.message}
      action={{
        label: translateRaw('social-recipe-bridge.screen.recipe-detail.loading-error-button', undefined, 'Try Again'),
        onPress: () => void onRetry(),
        testID: 'retry-button',
      }}
    />
  );
};
