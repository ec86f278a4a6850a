import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useToastStore } from './toastStore';

const GAP = 8;

/** Places the toast above the screen's anchor. Without one, or without room above it, the styles put it at the bottom. */
export const useToastPlacement = () => {
  const anchorRef = useToastStore((state) => state.anchorRef);
  const activeToast = useToastStore((state) => state.activeToast);
  const [height, setHeight] = useState(0);
  const [top, setTop] = useState<number>();

  // Each new toast measures the anchor again, which may have moved.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const anchor = anchorRef?.current;
    if (!anchor || height === 0) {
      setTop(undefined);
      return;
    }
    const frame = requestAnimationFrame(() =>
      anchor.measureInWindow((_x, y) => setTop(y > height + GAP ? y - GAP - height : undefined)),
    );
    return () => cancelAnimationFrame(frame);
  }, [anchorRef, activeToast, height]);

  return {
    placement: top === undefined ? undefined : ({ top, bottom: 'auto' } as const),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
};
