import { useVantileStyles } from '@libs/design-system';
import { BackButton } from '../../navigation/BackButton';
import { stylesConfig } from './PromotionPageHeader.styles';

/** Floats over the picture of a page that has no header. */
export const FloatingBackButton = () => {
  const styles = useVantileStyles(stylesConfig);
  return <BackButton style={styles.back} />;
};
