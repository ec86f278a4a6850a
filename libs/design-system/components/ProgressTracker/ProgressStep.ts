import type { StyleProp, ViewStyle } from 'react-native';
import { type Say, sayInEnglish } from '../../accessibility/useWords';

type StepState = 'completed' | 'current' | 'next';

export interface StepLabels {
  /** What the steps belong to, spoken after the title. */
  componentAccessibilityLabel?: string;
  /** Tells where a step stands; `index` counts from 0. */
  stepAccessibilityLabel?: (state: StepState, index: number, total: number) => string;
}

export interface ProgressStep extends StepLabels {
  title: string;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** A step's record, and what its row adds. */
export interface StepProps extends ProgressStep {
  index: number;
  total: number;
  state: StepState;
  width: number;
  halfProgressed: boolean;
  onStepIndexChange?: (index: number) => void;
}

export interface StepRowProps {
  steps: readonly ProgressStep[];
  activeStepIndex: number;
  halfProgressed: boolean;
  /** The narrowest that a step may get. */
  width: number;
  onStepIndexChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** "current Step, 2 of 4" */
export const defaultStepAccessibilityLabel = (
  state: StepState,
  index: number,
  total: number,
  say: Say = sayInEnglish,
) => `${say(`${state} Step`)}, ${say('{{position}} of {{total}}', { position: index + 1, total })}`;

export const getStepState = (index: number, activeStepIndex: number): StepState => {
  if (index === activeStepIndex) return 'current';
  return index < activeStepIndex ? 'completed' : 'next';
};
