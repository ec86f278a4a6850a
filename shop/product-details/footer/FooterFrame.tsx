import { useVantileStyles } from '@libs/design-system';
import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useToastAnchor } from '../../storefront/useToastAnchor';
import { stylesConfig } from './Footer.styles';

/** A raised card at the bottom edge, above which toasts float. */
export const FooterFrame = ({ onLayout, children }: Pick<ViewProps, 'onLayout' | 'children'>) => {
  const styles = useVantileStyles(stylesConfig);
  const toastAnchor = useToastAnchor();
  const { bottom } = useSafeAreaInsets();

  return (
    <View ref={toastAnchor} onLayout={onLayout} style={styles.frame}>
      <View style={[styles.content, { marginBottom: bottom }]}>{children}</View>
    </View>
  );
};
