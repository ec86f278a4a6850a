import { useT9n } from '@libs/i18n/useT9n';
import { useGoBack } from '../../navigation/useGoBack';
import { OverlayButton } from './OverlayButton';

interface Props {
  /** Runs before the customer leaves. */
  onGoBack?: () => void;
}

export const BackButton = ({ onGoBack }: Props) => {
  const { translateRaw } = useT9n('recipe-detail');
  const goBack = useGoBack();
  return (
    <OverlayButton
      icon="ArrowLeftOutline24"
      altText={translateRaw('recipe-detail.close-button.aria-label')}
      testID="back-button"
      onPress={() => {
        onGoBack?.();
        goBack();
      }}
    />
  );
};
