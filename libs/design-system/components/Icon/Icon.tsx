import type { StyleProp, ViewStyle } from 'react-native';
import { accessibilityScale } from '../../accessibility/accessibilityScale';
import { type IconName, icons } from '../../drawings/icons';
import { findToken } from '../../theme/resolveStyles';
import type { ColorToken } from '../../theme/VantileTheme';
import { useVantileTheme } from '../../theme/VantileThemeProvider';

interface Props {
  icon: IconName;
  color?: ColorToken;
  altText?: string;
  accessible?: boolean;
  /** Draws the icon larger with the system's font size; it takes no more room in the layout. */
  allowAccessibilityScaling?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const Icon = ({
  icon,
  color = 'global.color.black',
  altText,
  accessible = true,
  allowAccessibilityScaling = false,
  style,
  testID = 'icon',
}: Props) => {
  const theme = useVantileTheme();
  const Drawing = icons[icon];

  return (
    <Drawing
      color={findToken(theme, color) as string | undefined}
      accessible={accessible}
      accessibilityLabel={altText}
      importantForAccessibility={accessible ? 'yes' : 'no'}
      style={allowAccessibilityScaling ? [style, { transform: [{ scale: accessibilityScale(1) }] }] : style}
      testID={testID}
    />
  );
};
