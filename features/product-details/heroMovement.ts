import { interpolate } from 'react-native-reanimated';

export const IMAGE_SIZE = 220;

const IMAGE_TRANSLATE_Y_INPUT_RANGE = [-IMAGE_SIZE, 0, IMAGE_SIZE];
const IMAGE_TRANSLATE_Y_OUTPUT_RANGE = [-165, 0, 0];
const IMAGE_SCALE_INPUT_RANGE = [-605, 0, 605];
const IMAGE_SCALE_OUTPUT_RANGE = [5, 1, 1];

/** The picture grows while the content is pulled down past its top, and scrolls along with it otherwise. */
export const getHeroMovement = (offset: number) => {
  'worklet';
  return {
    translateY: interpolate(offset, IMAGE_TRANSLATE_Y_INPUT_RANGE, IMAGE_TRANSLATE_Y_OUTPUT_RANGE),
    scale: interpolate(offset, IMAGE_SCALE_INPUT_RANGE, IMAGE_SCALE_OUTPUT_RANGE),
  };
};
