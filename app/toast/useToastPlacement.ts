import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useToastStore } from './toastStore';

const GAP = 8;

/** Above the screen's anchor where there is one with room above it; else at the bottom, where the styles put it. */
export const useToastPlacement = () => {
  const anchorRef = useToastStore((state) => state.anchorRef);
  const activeToast = useToastStore((state) => state.activeToast);
  const [height, setHeight] = useState(0);
  const [top, setTop] = useState<number>();

  // The anchor may have moved since the last toast, so that each new one measures it again.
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
