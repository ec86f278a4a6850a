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

// Screen readers leave out a drawing without a label. The library's browser version hands unknown properties on to the
// page, so it gets others.
const exposure = ({ accessible, accessibilityLabel }: DrawingProps) => {
  const isExposed = accessible ?? Boolean(accessibilityLabel);
  if (Platform.OS !== 'web') {
    return {
      // TalkBack stops at labelled images by itself. Marked as accessible, one inside a button would be a second stop.
      accessible: Platform.OS === 'android' ? accessible : isExposed,
      accessibilityLabel,
      importantForAccessibility: isExposed ? ('yes' as const) : ('no' as const),
      accessibilityRole: 'image' as const,
    };
  }
  return isExposed && accessibilityLabel
    ? { accessibilityLabel, role: 'img' as const }
    : { accessibilityLabel, 'aria-hidden': true };
};
