import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { SlideIn, SlideOut } from './slide';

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
