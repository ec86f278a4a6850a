import { useT9n } from '@libs/i18n/useT9n';
import { useNavigation } from '@react-navigation/native';
import { OverlayButton } from './OverlayButton';

interface Props {
  /** Runs before the screen closes. */
  onGoBack?: () => void;
}

export const BackButton = ({ onGoBack }: Props) => {
  const { translateRaw } = useT9n('recipe-detail');
  const { goBack } = useNavigation();

  return (
    <OverlayButton
      icon="ArrowLeftOutline24"
      altText={translateRaw('recipe-detail.close-button.aria-label', undefined, 'Close product details')}
      testID="back-button"
      onPress={() => {
        onGoBack?.();
        goBack();
      }}
    />
  );
};
