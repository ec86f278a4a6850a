import { ScreenState } from '@app/screen-state/ScreenState';
import picture from '@assets/technical-issues/pot.webp';
import { useGoBack } from '../../navigation/useGoBack';
import { BackButton } from './BackButton';
import { useErrorTexts } from './useErrorTexts';

interface Props {
  /** Where it stands in place of the whole screen. */
  showBackButton?: boolean;
}

/** In place of a product that can't be shown. Its button leads back to where the product was opened. */
export const ErrorView = ({ showBackButton = false }: Props) => {
  const { title, message, action } = useErrorTexts();
  const goBack = useGoBack();
  return (
    <ScreenState
      testID="error"
      above={showBackButton && <BackButton />}
      picture={{ source: picture, size: 100 }}
      title={title}
      titleType="headline-lg"
      message={message}
      action={{ label: action, testID: 'error-action', onPress: () => goBack() }}
    />
  );
};
