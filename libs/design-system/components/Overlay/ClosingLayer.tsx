import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface ClosingLayerProps {
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Fills the window under a floating element and takes every press beside that as the wish to close it. */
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
