/*
 * Wraps the content of a step of either variant in a pressable and gives it one spoken label, made
 * of title, component name and, in the browser, progress. A press is passed on with the step's
 * index; nothing is stored here.
 */
import type { ReactNode } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { speakForChildren } from '../../accessibility/speakForChildren';
import { useWords } from '../../accessibility/useWords';
import { defaultStepAccessibilityLabel, type StepProps } from './ProgressStep';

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

/** The touch area of a step, with its label for screen readers. */
export const StepPressable = ({
  title,
  index,
  total,
  state,
  accessibilityLabel = title,
  componentAccessibilityLabel,
  stepAccessibilityLabel,
  onStepIndexChange,
  ...props
}: Props) => {
  const say = useWords();
  // Gives "Address, Progress Tracker". Empty parts are filtered out, so a step without a title has
  // no stray comma.
  const label = [accessibilityLabel, componentAccessibilityLabel ?? say('Progress Tracker')].filter(Boolean).join(', ');
  const progress =
    stepAccessibilityLabel?.(state, index, total) ?? defaultStepAccessibilityLabel(state, index, total, say);

  // Without a handler the step has no button role and a press does nothing. The remaining props
  // come last, so the test id, hint, style and press handlers reach the pressable.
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
