import type { StyleProp, ViewStyle } from 'react-native';
import { useFontScale } from '../../accessibility/accessibilityScale';
import { NumberStep } from './NumberStep/NumberStep';
import type { ProgressStep, StepLabels } from './ProgressStep';
import { TextStep } from './TextStep/TextStep';

const MIN_STEP_WIDTH = 48;
const STEP_WIDTH = { number: 72, text: MIN_STEP_WIDTH };

/** The two labels are the default of all steps. */
interface Props extends StepLabels {
  steps: readonly ProgressStep[];
  activeStepIndex: number;
  variant?: 'number' | 'text';
  /** The narrowest that a step may get, at the normal font size. */
  width?: number;
  halfProgressed?: boolean;
  /** Told of every pressed step: the tracker itself never moves. */
  onStepIndexChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const ProgressTracker = ({
  steps,
  variant = 'number',
  width = STEP_WIDTH[variant],
  halfProgressed = false,
  componentAccessibilityLabel,
  stepAccessibilityLabel,
  ...props
}: Props) => {
  const fontScale = useFontScale();
  if (width < MIN_STEP_WIDTH) throw new Error(`Width of the ProgressTracker must be at least ${MIN_STEP_WIDTH}`);

  const Row = variant === 'text' ? TextStep : NumberStep;
  const labelledSteps = steps.map((step) => ({ componentAccessibilityLabel, stepAccessibilityLabel, ...step }));

  return <Row {...props} steps={labelledSteps} halfProgressed={halfProgressed} width={width * fontScale} />;
};
