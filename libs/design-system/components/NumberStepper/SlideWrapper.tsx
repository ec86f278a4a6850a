import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import Animated, { Keyframe, LinearTransition } from 'react-native-reanimated';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';

const EXPAND_COLLAPSE_DURATION = 300;

const HIDDEN = { transform: [{ translateX: 25 }] };
const IN_PLACE = { transform: [{ translateX: 0 }] };

const isBrowser = Platform.OS === 'web';

/** Not in browsers: there the library fixes the element at its old place a second later. */
const SlideIn = isBrowser ? undefined : new Keyframe({ from: HIDDEN, to: IN_PLACE }).duration(EXPAND_COLLAPSE_DURATION);
const SlideOut = new Keyframe({ from: IN_PLACE, to: HIDDEN }).duration(EXPAND_COLLAPSE_DURATION);

/** Not in browsers: there the content is stretched while its box grows. */
export const layoutTransition = isBrowser ? undefined : LinearTransition.duration(EXPAND_COLLAPSE_DURATION);

const stylesConfig = createStylesConfig({ container: { flexDirection: 'row' } });

interface Props {
  animated: boolean;
  children: ReactNode;
}

/** Holds what a collapsed stepper hides. */
export const SlideWrapper = ({ animated, children }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  if (!animated) return <View style={styles.container}>{children}</View>;
  return (
    <Animated.View entering={SlideIn} exiting={SlideOut} style={styles.container}>
      {children}
    </Animated.View>
  );
};
