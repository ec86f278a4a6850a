import { IconButton, useVantileStyles } from '@libs/design-system';
import { returnToStorefront } from '../../navigation/returnToStorefront';
import { useStoreNavigation } from '../../navigation/useStoreNavigation';
import { stylesConfig } from './PromotionPageHeader.styles';

/** Floats over the picture of a page that has no header. */
export const BackButton = () => {
  const styles = useVantileStyles(stylesConfig);
  const navigation = useStoreNavigation();

  return (
    <IconButton
      icon="ChevronLeftOutline24"
      altText=""
      variant="tertiary"
      size="sm"
      accessibilityLabel="Go back"
      accessibilityHint="Go back"
      onPress={() => (navigation.canGoBack() ? navigation.goBack() : returnToStorefront(navigation))}
      style={styles.back}
      testID="back-button"
    />
  );
};
