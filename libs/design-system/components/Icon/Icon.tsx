import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useFontScale } from '../../accessibility/accessibilityScale';
import { type IconDrawingProps, type IconName, icons } from '../../drawings/icons';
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
  allowAccessibilityScaling = false,
  testID = 'icon',
  ...props
}: Props) => {
  const theme = useVantileTheme();
  const Drawing = icons[icon];
  const drawingProps = {
    ...props,
    color: findToken(theme, color) as string | undefined,
    accessibilityLabel: altText,
    testID,
  };

  return allowAccessibilityScaling ? (
    <ScaledDrawing {...drawingProps} drawing={Drawing} />
  ) : (
    <Drawing {...drawingProps} />
  );
};

interface ScaledDrawingProps extends IconDrawingProps {
  drawing: ComponentType<IconDrawingProps>;
}

// A component of its own, so that only these icons watch the font size.
const ScaledDrawing = ({ drawing: Drawing, style, ...props }: ScaledDrawingProps) => {
  const fontScale = useFontScale();
  return <Drawing {...props} style={[style, { transform: [{ scale: fontScale }] }]} />;
};
