/*
 * Draws one step of the text variant: a bar with the title below, inside the pressable that
 * handles touch and speech. State and pressed state pick the title's colour, while the bar depends
 * on progress alone.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { createVantileStyledComponent } from '../../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../../theme/useStateHandlers';
import { useVantileStyles } from '../../../theme/useVantileStyles';
import { Text } from '../../Text/Text';
import type { StepProps } from '../ProgressStep';
import { StepPressable } from '../StepPressable';
import { stylesConfig } from './Step.styles';

const Label = createVantileStyledComponent(Text);

/**
 * The hint is taken out here so that it doesn't reach the pressable with the rest of the step.
 */
export const Step = memo(({ width, halfProgressed, accessibilityHint: _, ...step }: StepProps) => {
  const { title, index, state } = step;
  const testID = step.testID ?? `step-${index}`;
  const styles = useVantileStyles(stylesConfig({ width }), [width]);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();
  const isCompleted = state === 'completed';
  const isCurrent = state === 'current';

  // A completed step has a full bar and a next step an empty one. The current step's bar is empty
  // too, unless halfProgressed puts a filled half into it.
  return (
    <StepPressable {...step} testID={testID} onPressIn={onPressIn} onPressOut={onPressOut} style={styles.container}>
      <View aria-hidden style={[styles.line, isCompleted && styles.line_isCompleted]}>
        {halfProgressed && <View style={styles.halfLine} />}
      </View>
      <Label
        type={isCurrent ? 'body-xs-bold' : 'body-xs-regular'}
        accessible={false}
        style={styles.label}
        isCompleted={isCompleted}
        isCompletedStyle={styles.label_isCompleted}
        isCurrent={isCurrent}
        isCurrentStyle={styles.label_isCurrent}
        isNext={state === 'next'}
        isNextStyle={styles.label_isNext}
        isCompletedPressed={isCompleted && pressed}
        isCompletedPressedStyle={styles.label_isCompletedPressed}
        isCurrentPressed={isCurrent && pressed}
        isCurrentPressedStyle={styles.label_isCurrentPressed}
      >
        {title}
      </Label>
    </StepPressable>
  );
});
// Set by hand, as memo receives an unnamed function.
Step.displayName = 'Step';
