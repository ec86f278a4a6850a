import { View, type ViewProps, type ViewStyle } from 'react-native';
import { useVantileTheme } from '../../../theme/VantileThemeProvider';

/** A view that fades out at both ends. The browser masks with pictures, not with elements. */
export const FadedView = ({ style, ...props }: ViewProps) => {
  const fade = `${useVantileTheme().global.spacing.sm2}px`;
  const maskImage = `linear-gradient(90deg, transparent, black ${fade}, black calc(100% - ${fade}), transparent)`;
  return <View {...props} style={[style, { maskImage } as ViewStyle]} />;
};
