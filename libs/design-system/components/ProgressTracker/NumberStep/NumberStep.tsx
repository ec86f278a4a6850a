import type { StyleProp, ViewStyle } from 'react-native';
import { createStylesConfig } from '../../../theme/stylesConfig';
import { useVantileStyles } from '../../../theme/useVantileStyles';
import { useVantileTheme } from '../../../theme/VantileThemeProvider';
import { getStepState, type StepRowProps } from '../ProgressStep';
import { StepScroll } from '../StepScroll';
import { useLayouts } from '../useLayouts';
import { FadedView } from './FadedView';
import { Step } from './Step';

interface Props extends StepRowProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const MAX_VISIBLE_STEPS = 4;

const stylesConfig = createStylesConfig({ container: { flexDirection: 'row' } });

/** Numbered discs on one line, each with its title below. */
export const NumberStep = ({
  steps,
  activeStepIndex,
  halfProgressed,
  width,
  onStepIndexChange,
  style,
  testID,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const gap = useVantileTheme().components.progressTracker.spacing.number.step.padding;
  const { containerWidth, stepWidth, onLayout } = useLayouts({
    width,
    numberOfSteps: steps.length,
    maxNumberOfSteps: MAX_VISIBLE_STEPS,
    gap,
  });

  return (
    <FadedView testID={testID} style={[style, styles.container]} onLayout={onLayout}>
      <StepScroll activeStepIndex={activeStepIndex} stepWidth={stepWidth} gap={gap} containerWidth={containerWidth}>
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
    </FadedView>
  );
};
