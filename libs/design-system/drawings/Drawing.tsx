import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

export interface DrawingProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
}

interface Props extends DrawingProps {
  size: number;
  children: ReactNode;
}

/** The square that every icon, flag and logo is drawn in. */
export const Drawing = ({ size, children, style, testID, ...accessibility }: Props) => (
  <Svg
    viewBox="0 0 24 24"
    fill="none"
    style={StyleSheet.flatten([{ width: size, height: size, flexShrink: 0 }, style])}
    testID={testID}
    {...exposure(accessibility)}
  >
    {children}
  </Svg>
);

// The browser's drawing hands unknown properties to the page, and an image without a name is a fault there.
const exposure = ({ accessible = true, accessibilityLabel }: DrawingProps) => {
  if (Platform.OS !== 'web') {
    const importantForAccessibility = accessible ? ('yes' as const) : ('no' as const);
    return { accessible, accessibilityLabel, importantForAccessibility, accessibilityRole: 'image' as const };
  }
  return accessible && accessibilityLabel
    ? { accessibilityLabel, role: 'img' as const }
    : { accessibilityLabel, 'aria-hidden': true };
};
