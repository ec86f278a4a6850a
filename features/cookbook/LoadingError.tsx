import { ScreenState } from '@app/screen-state/ScreenState';
import { useT9n } from '@libs/i18n/useT9n';

interface Props {
  title: string;
  onRetry: () => unknown;
}

/** In place of what can't be had. */
export const LoadingError = ({ title, onRetry }: Props) => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <ScreenState
      testID="recipe-error"
      title={title}
      action={{
        label: translateRaw('social-recipe-bridge.screen.recipe-detail.loading-error-button', undefined, 'Try Again'),
        onPress: () => onRetry(),
        testID: 'retry-button',
      }}
    />
  );
};
