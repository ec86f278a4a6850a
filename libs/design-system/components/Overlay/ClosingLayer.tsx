import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface ClosingLayerProps {
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Fills the window behind a floating element, which a press beside it closes. */
export const ClosingLayer = ({ onClose, style, ...props }: ClosingLayerProps) => (
  <Pressable
    accessible
    accessibilityRole="button"
    {...props}
    style={[StyleSheet.absoluteFill, style]}
    onPress={onClose}
    onAccessibilityTap={onClose}
    onAccessibilityEscape={onClose}
  />
);
