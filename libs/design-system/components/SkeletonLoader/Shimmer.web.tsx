import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import { ShimmerContext } from './Base';

/**
 * The browser masks with pictures, not with elements. So each shape shows the band as its background, fixed to the
 * window, which makes it one band for all of them.
 */
export const Shimmer = ({ children, style, testID }: ViewProps) => {
  const { base, highlight } = useVantileTheme().components.skeletonLoader.color;
  const band = { backgroundImage: `linear-gradient(90deg, ${base}, ${highlight}, ${highlight}, ${base})` };

  return (
    <ShimmerContext value={{ ...sweep, ...band } as ViewStyle}>
      <View testID={testID} style={style}>
        {children}
      </View>
    </ShimmerContext>
  );
};

const { sweep } = StyleSheet.create({
  sweep: {
    backgroundAttachment: 'fixed',
    backgroundSize: '100vw 100%',
    backgroundRepeat: 'no-repeat',
    animationDuration: '2000ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'cubic-bezier(0.455, 0.03, 0.515, 0.955)',
    animationKeyframes: {
      '0%': { backgroundPositionX: '-100vw' },
      '50%, 100%': { backgroundPositionX: '100vw' },
    },
  } as ViewStyle,
});
