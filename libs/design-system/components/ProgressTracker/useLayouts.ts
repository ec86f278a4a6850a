import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

interface Layout {
  containerWidth: number;
  /** The narrowest that a step may get. */
  width: number;
  numberOfSteps: number;
  maxNumberOfSteps: number;
  gap: number;
}

/** Equal shares of the container for as many steps as may be seen at once; 0 until the container is measured. */
export const getStepWidth = ({ containerWidth, width, numberOfSteps, maxNumberOfSteps, gap }: Layout) => {
  if (containerWidth === 0) return 0;
  const visible = Math.max(Math.min(numberOfSteps, maxNumberOfSteps), 1);
  return Math.max((containerWidth - (visible - 1) * gap) / visible, width);
};

export const useLayouts = (layout: Omit<Layout, 'containerWidth'>) => {
  const [containerWidth, setContainerWidth] = useState(0);

  return {
    containerWidth,
    stepWidth: getStepWidth({ containerWidth, ...layout }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setContainerWidth(nativeEvent.layout.width),
  };
};
