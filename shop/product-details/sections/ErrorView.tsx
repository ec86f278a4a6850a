import { ScreenState } from '@app/screen-state/ScreenState';
import picture from '@assets/technical-issues/pot.webp';
import { useT9n } from '@libs/i18n/useT9n';
import { useGoBack } from '../../navigation/useGoBack';
import { BackButton } from './BackButton';

const key = 'recipe-detail.error-handler.server-response-error';

/** For a product that can't be shown. */
export const useErrorTexts = () => {
  const { translateRaw } = useT9n('recipe-detail');
  return {
    title: translateRaw(`${key}.title`),
    message: translateRaw(`${key}.description`),
    action: translateRaw(`${key}.action`),
  };
};

interface Props {
  /** Set where it replaces a whole screen. */
  showBackButton?: boolean;
}

/** Shown in place of a product that can't be loaded. Its button goes back one screen. */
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
