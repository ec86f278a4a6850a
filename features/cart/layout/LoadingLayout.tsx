import { ScreenState } from '@app/screen-state/ScreenState';
import { useVantileStyles } from '@libs/design-system';
import { stylesConfig } from './layout.styles';

export const LoadingLayout = () => {
  const styles = useVantileStyles(stylesConfig);
  return <ScreenState isLoading style={styles.screen} testID="cart-loading-layout" />;
};
