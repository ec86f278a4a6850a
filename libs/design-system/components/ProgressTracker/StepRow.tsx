import { type ComponentType, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { getCenteringOffset } from '../TabGroup/getCenteringOffset';
import { getStepState, type StepProps, type StepRowProps } from './ProgressStep';
import { useLayouts } from './useLayouts';

interface Props extends StepRowProps {
  Container: ComponentType<ViewProps>;
  Step: ComponentType<StepProps>;
  /** So many fit into the container's width; with more steps the row scrolls. */
  maxNumberOfSteps: number;
  gap: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** What both variants do: a row that scrolls by itself so that the current step stands in the middle. */
export const StepRow = ({
  Container,
  Step,
  steps,
  activeStepIndex,
  halfProgressed,
  width,
  maxNumberOfSteps,
  gap,
  contentContainerStyle,
  onStepIndexChange,
  style,
  testID,
}: Props) => {
  const row = useRef<ScrollView>(null);
  const numberOfSteps = steps.length;
  const { containerWidth, stepWidth, onLayout } = useLayouts({ width, numberOfSteps, maxNumberOfSteps, gap });

  useEffect(() => {
    const step = { x: activeStepIndex * (stepWidth + gap), width: stepWidth };
    row.current?.scrollTo({ x: getCenteringOffset(step, containerWidth), animated: true });
  }, [activeStepIndex, stepWidth, gap, containerWidth]);

  return (
    <Container testID={testID} style={style} onLayout={onLayout}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={contentContainerStyle}
      >
        {steps.map((step, index) => (
          <Step
            // biome-ignore lint/suspicious/noArrayIndexKey: a step is known by its place.
            key={index}
            {...step}
            index={index}
            total={numberOfSteps}
            width={stepWidth}
            state={getStepState(index, activeStepIndex)}
            halfProgressed={halfProgressed && index === activeStepIndex}
            onStepIndexChange={onStepIndexChange}
          />
        ))}
      </ScrollView>
    </Container>
  );
};
