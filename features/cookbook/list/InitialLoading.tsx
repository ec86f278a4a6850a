import { ScreenState } from '@app/screen-state/ScreenState';
import { useT9n } from '@libs/i18n/useT9n';

export const InitialLoading = () => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return (
    <ScreenState
      isLoading
      testID="initial-loading"
      accessibilityLabel={translateRaw(
        'social-recipe-bridge.screen.loading.initial.accessibility',
        undefined,
        'Loading',
      )}
    />
  );
};
