import { Platform, UIManager } from 'react-native';

/** iOS has them always; Android's older toolkit wants them switched on. */
export const enableLayoutAnimations = () => {
  if (Platform.OS === 'android') UIManager.setLayoutAnimationEnabledExperimental?.(true);
};
