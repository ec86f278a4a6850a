import type { PropsWithChildren } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

const DURATION = 250;

/** Fades its child in when it is first drawn, not when it moves. */
export const FadeInWrapper = ({ children }: PropsWithChildren) => (
  <Animated.View entering={FadeIn.duration(DURATION)}>{children}</Animated.View>
);
