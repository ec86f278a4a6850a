import type { ReactNode } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { speakForChildren } from '../../accessibility/speakForChildren';
import type { StepProps, StepState } from './ProgressStep';

type Spoken = Pick<
  StepProps,
  | 'title'
  | 'index'
  | 'total'
  | 'state'
  | 'testID'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'componentAccessibilityLabel'
  | 'stepAccessibilityLabel'
  | 'onStepIndexChange'
>;

interface Props extends Spoken, Pick<PressableProps, 'onPressIn' | 'onPressOut'> {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const defaultStepAccessibilityLabel = (state: StepState, index: number, total: number) =>
  `${state} Step, ${index + 1} of ${total}`;

/** The touch area of a step, and the one element of it that speaks. */
export const StepPressable = ({
  title,
  index,
  total,
  state,
  accessibilityLabel = title,
  componentAccessibilityLabel = 'Progress Tracker',
  stepAccessibilityLabel = defaultStepAccessibilityLabel,
  onStepIndexChange,
  ...props
}: Props) => {
  const label = [accessibilityLabel, componentAccessibilityLabel].filter(Boolean).join(', ');
  const progress = stepAccessibilityLabel(state, index, total);

  return (
    <Pressable
      // Only a range has a value in the browser.
      {...speakForChildren(Platform.OS === 'web' ? `${label}, ${progress}` : label)}
      {...(onStepIndexChange && { role: 'button' })}
      accessibilityValue={{ text: progress }}
      accessibilityLiveRegion={state === 'current' ? 'assertive' : 'none'}
      onPress={() => onStepIndexChange?.(index)}
      {...props}
    />
  );
};
