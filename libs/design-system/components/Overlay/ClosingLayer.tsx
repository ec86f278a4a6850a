import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

export interface ClosingLayerProps {
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Lies under a floating element and takes every press beside it as the wish to close that element. */
export const ClosingLayer = ({ onClose, ...props }: ClosingLayerProps) => (
  <Pressable
    accessible
    accessibilityRole="button"
    {...props}
    onPress={onClose}
    onAccessibilityTap={onClose}
    onAccessibilityEscape={onClose}
  />
);
