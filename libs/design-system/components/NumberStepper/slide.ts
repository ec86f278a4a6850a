import { Platform } from 'react-native';
import { Keyframe, LinearTransition } from 'react-native-reanimated';

export const EXPAND_COLLAPSE_DURATION = 300;

const HIDDEN = { transform: [{ translateX: 25 }] };
const IN_PLACE = { transform: [{ translateX: 0 }] };

export const SlideIn = new Keyframe({ from: HIDDEN, to: IN_PLACE }).duration(EXPAND_COLLAPSE_DURATION);
export const SlideOut = new Keyframe({ from: IN_PLACE, to: HIDDEN }).duration(EXPAND_COLLAPSE_DURATION);

/** Not in the browser, which stretches what stands in a box while the box changes its size. */
export const layoutTransition = Platform.OS === 'web' ? undefined : LinearTransition.duration(EXPAND_COLLAPSE_DURATION);
