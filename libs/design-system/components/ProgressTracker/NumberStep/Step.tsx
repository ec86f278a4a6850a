/*
 * Draws one step of the numbered variant: a row with a disc between two half lines, and the title
 * below. The step's state and the pressed state become a set of flags, which choose the styles of
 * disc, number and title alike. Touch handling and the spoken label are left to the pressable
 * around it, which reports its presses back here through the two press handlers.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useFontScale } from '../../../accessibility/accessibilityScale';
import { createVantileStyledComponent } from '../../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../../theme/useStateHandlers';
import { useVantileStyles } from '../../../theme/useVantileStyles';
import { Icon } from '../../Icon/Icon';
import { Text } from '../../Text/Text';
import type { StepProps } from '../ProgressStep';
import { StepPressable } from '../StepPressable';
import { stylesConfig } from './Step.styles';

const Disc = createVantileStyledComponent(View);
const StateText = createVantileStyledComponent(Text);

export const Step = memo(({ width, halfProgressed, ...step }: StepProps) => {
  const { title, index, total, state } = step;
  // Also the stem of the checkmark's own id, as in "step-0-checkmark".
  const testID = step.testID ?? `step-${index}`;
  const fontScale = useFontScale();
  // The config is a new object on every render, so the list names the values it is built from.
  const styles = useVantileStyles(stylesConfig({ width, fontScale }), [width, fontScale]);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();

  // Exactly one of the first three is true. A pressed flag can only join its own state, and a next
  // step has none, so it looks the same while pressed.
  const flags = {
    isCompleted: state === 'completed',
    isCurrent: state === 'current',
    isNext: state === 'next',
    isCompletedPressed: state === 'completed' && pressed,
    isCurrentPressed: state === 'current' && pressed,
  };
  // Shared by the number in the disc and the title, so that both change colour together.
  const textStyles = {
    ...flags,
    isCompletedStyle: styles.text_isCompleted,
    isCurrentStyle: styles.text_isCurrent,
    isNextStyle: styles.text_isNext,
    isCompletedPressedStyle: styles.text_isCompletedPressed,
    isCurrentPressedStyle: styles.text_isCurrentPressed,
  };

  // Each step draws half of the connection to either neighbour. With step 1 current, the right
  // half of step 0 and the left half of step 1 are filled, and the right half of step 1 only if
  // halfProgressed. The outer halves of the first and last step are hidden; that style must come
  // last, since the completed one sets an opacity too.
  return (
    <StepPressable {...step} testID={testID} onPressIn={onPressIn} onPressOut={onPressOut} style={styles.container}>
      <View aria-hidden style={styles.row}>
        <View style={[styles.line, !flags.isNext && styles.line_isCompleted, index === 0 && styles.line_hidden]} />
        <Disc
          {...flags}
          style={styles.numberContainer}
          isCompletedStyle={styles.numberContainer_isCompleted}
          isCurrentStyle={styles.numberContainer_isCurrent}
          isNextStyle={styles.numberContainer_isNext}
          isCompletedPressedStyle={styles.numberContainer_isCompletedPressed}
          isCurrentPressedStyle={styles.numberContainer_isCurrentPressed}
        >
          {flags.isCompleted ? (
            <View style={[styles.iconContainer, pressed && styles.iconContainer_pressed]}>
              <Icon
                icon="CheckmarkFilled16"
                allowAccessibilityScaling
                color={`components.progressTracker.color.number.foreground.current.${pressed ? 'pressed' : 'default'}`}
                testID={`${testID}-checkmark`}
              />
            </View>
          ) : (
            <StateText type="body-xs-regular" {...textStyles}>
              {index + 1}
            </StateText>
          )}
        </Disc>
        <View
          style={[
            styles.line,
            (flags.isCompleted || halfProgressed) && styles.line_isCompleted,
            index === total - 1 && styles.line_hidden,
          ]}
        />
      </View>
      <StateText
        type={flags.isCurrent ? 'body-sm-bold' : 'body-sm-regular'}
        accessible={false}
        style={styles.label}
        {...textStyles}
      >
        {title}
      </StateText>
    </StepPressable>
  );
});
// The arrow function inside memo has no name of its own to show in developer tools.
Step.displayName = 'Step';
