import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useVantileStyles } from '../../../theme/useVantileStyles';
import { useVantileTheme } from '../../../theme/VantileThemeProvider';
import { getStepState, type StepRowProps } from '../ProgressStep';
import { StepScroll } from '../StepScroll';
import { useLayouts } from '../useLayouts';
import { Step } from './Step';
import { stylesConfig } from './TextStep.styles';

interface Props extends StepRowProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const MAX_VISIBLE_STEPS = 5;

/** One short bar per step, with the title below. */
export const TextStep = ({
  steps,
  activeStepIndex,
  halfProgressed,
  width,
  onStepIndexChange,
  style,
  testID,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { gap } = useVantileTheme().components.progressTracker.spacing.text.mobile.group;
  const { containerWidth, stepWidth, onLayout } = useLayouts({
    width,
    numberOfSteps: steps.length,
    maxNumberOfSteps: MAX_VISIBLE_STEPS,
    gap,
  });

  return (
    <View testID={testID} style={[style, styles.container]} onLayout={onLayout}>
      <StepScroll
        activeStepIndex={activeStepIndex}
        stepWidth={stepWidth}
        gap={gap}
        containerWidth={containerWidth}
        contentContainerStyle={styles.scrollView}
      >
        {steps.map((step, index) => (
          <Step
            // biome-ignore lint/suspicious/noArrayIndexKey: a step is known by its place.
            key={index}
            {...step}
            index={index}
            total={steps.length}
            width={stepWidth}
            state={getStepState(index, activeStepIndex)}
            halfProgressed={halfProgressed && index === activeStepIndex}
            onStepIndexChange={onStepIndexChange}
          />
        ))}
      </StepScroll>
    </View>
  );
};
