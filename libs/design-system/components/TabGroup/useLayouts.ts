import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { Extent } from './getCenteringOffset';

/** The measured width of the row (0 until then) and the place of each tab within it, by index. */
export const useLayouts = () => {
  const [containerWidth, setContainerWidth] = useState(0);
  const [tabLayouts, setTabLayouts] = useState<Record<number, Extent>>({});

  return {
    containerWidth,
    tabLayouts,
    onContainerLayout: ({ nativeEvent }: LayoutChangeEvent) => setContainerWidth(nativeEvent.layout.width),
    onTabLayout: (index: number, { nativeEvent }: LayoutChangeEvent) => {
      const { x, width } = nativeEvent.layout;
      setTabLayouts((layouts) => ({ ...layouts, [index]: { x, width } }));
    },
  };
};
