import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';

interface Props {
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Fills the window behind a floating element, which a press beside it closes. */
export const ClosingLayer = ({ onClose, style, ...props }: Props) => (
  <Pressable
    accessible
    accessibilityRole="button"
    {...props}
    style={[style, StyleSheet.absoluteFill]}
    onPress={onClose}
    onAccessibilityTap={onClose}
    onAccessibilityEscape={onClose}
  />
);

const stylesConfig = createStylesConfig({ overlay: { backgroundColor: 'alias.color.neutral.screenOverlay' } });

/** Dims the screen behind a dialog or a nudge. */
export const Overlay = ({ style, testID = 'overlay', ...props }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return <ClosingLayer {...props} testID={testID} style={[style, styles.overlay]} />;
};
