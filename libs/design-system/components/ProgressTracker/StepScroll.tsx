/*
 * Wraps steps in a horizontal scroll view and moves it whenever the current step or the
 * measurements change. The steps are expected to be equally wide and evenly spaced, as positions
 * are calculated and not measured.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { getCenteringOffset } from '../TabGroup/getCenteringOffset';

interface Props {
  activeStepIndex: number;
  stepWidth: number;
  gap: number;
  containerWidth: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Scrolls by itself so that the current step stands in the middle. */
export const StepScroll = ({
  activeStepIndex,
  stepWidth,
  gap,
  containerWidth,
  contentContainerStyle,
  children,
}: Props) => {
  const row = useRef<ScrollView>(null);

  useEffect(() => {
    // With steps 100 wide and a gap of 4, step 2 starts at 2 * 104 = 208.
    const step = { x: activeStepIndex * (stepWidth + gap), width: stepWidth };
    row.current?.scrollTo({ x: getCenteringOffset(step, containerWidth), animated: true });
  }, [activeStepIndex, stepWidth, gap, containerWidth]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      contentContainerStyle={contentContainerStyle}
    >
      {children}
    </ScrollView>
  );
};
