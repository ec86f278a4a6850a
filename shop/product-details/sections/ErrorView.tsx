import { ScreenState } from '@app/screen-state/ScreenState';
import picture from '@assets/technical-issues/pot.webp';
import { useGoBack } from '../../navigation/useGoBack';
import { useErrorTexts } from './useErrorTexts';

/** In place of a product that can't be shown. Its button leads back to where the product was opened. */
export const ErrorView = () => {
  const { title, message, action } = useErrorTexts();
  const goBack = useGoBack();
  return (
    <ScreenState
      testID="error"
      picture={{ source: picture, size: 100 }}
      title={title}
      message={message}
      action={{ label: action, testID: 'error-action', onPress: () => goBack() }}
    />
  );
};
