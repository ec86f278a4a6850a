import { useVantileStyles } from '@libs/design-system';
import { ScreenState } from '@shop/screen-state/ScreenState';
import { stylesConfig } from './layout.styles';

export const LoadingLayout = () => {
  const styles = useVantileStyles(stylesConfig);
  return <ScreenState isLoading style={styles.screen} testID="cart-loading-layout" />;
};
