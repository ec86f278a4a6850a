import { useVantileStyles } from '@libs/design-system';
import { useToastAnchor } from '@shop/floating-store-button/useToastAnchor';
import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { stylesConfig } from './Footer.styles';

interface Props extends Pick<ViewProps, 'onLayout' | 'children'> {
  /** For content that brings its own margins. */
  isWide?: boolean;
}

/** A raised card at the bottom edge, above which toasts float. */
export const FooterFrame = ({ isWide = false, onLayout, children }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const toastAnchor = useToastAnchor();
  const { bottom } = useSafeAreaInsets();

  return (
    <View ref={toastAnchor} onLayout={onLayout} style={styles.frame}>
      <View style={[styles.content, isWide && styles.content_wide, { marginBottom: bottom }]}>{children}</View>
    </View>
  );
};
