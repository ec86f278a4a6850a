import { Platform } from 'react-native';
import { Keyframe, LinearTransition } from 'react-native-reanimated';

export const EXPAND_COLLAPSE_DURATION = 300;

const HIDDEN = { transform: [{ translateX: 25 }] };
const IN_PLACE = { transform: [{ translateX: 0 }] };

const isBrowser = Platform.OS === 'web';

/** Not in the browser, which takes what came in that way out of the layout a second later. */
export const SlideIn = isBrowser
  ? undefined
  : new Keyframe({ from: HIDDEN, to: IN_PLACE }).duration(EXPAND_COLLAPSE_DURATION);
export const SlideOut = new Keyframe({ from: IN_PLACE, to: HIDDEN }).duration(EXPAND_COLLAPSE_DURATION);

/** Not in the browser, which stretches what stands in a box while the box changes its size. */
export const layoutTransition = isBrowser ? undefined : LinearTransition.duration(EXPAND_COLLAPSE_DURATION);
