import { IconButton, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useGoBack } from '../../navigation/useGoBack';
import { stylesConfig } from './PromotionPageHeader.styles';

/** Floats over the picture of a page that has no header. */
export const BackButton = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  const goBack = useGoBack();

  return (
    <IconButton
      icon="ChevronLeftOutline24"
      altText=""
      variant="tertiary"
      size="sm"
      accessibilityLabel={translateRaw('common.back', undefined, 'Go back')}
      onPress={() => goBack()}
      style={styles.back}
      testID="back-button"
    />
  );
};
