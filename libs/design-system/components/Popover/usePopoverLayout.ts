import { useCallback, useRef, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import type { Alignment, getNudgeState, PopoverPlace } from './placement';

export interface TriggerOptions {
  /** The point of the trigger's edge that the arrow aims at. */
  triggerAlignment: Alignment;
  triggerOffsetX: number;
  triggerOffsetY: number;
}

export type PopoverLayout = ReturnType<typeof usePopoverLayout>;

/** Finds the place of a floating box beside its trigger, anew whenever the box is laid out. */
export const usePopoverLayout = (
  getState: typeof getNudgeState,
  { triggerAlignment, triggerOffsetX, triggerOffsetY }: TriggerOptions,
) => {
  const gap = useVantileTheme().global.spacing.sm2;
  const window = useWindowDimensions();
  const triggerRef = useRef<View>(null);
  // None until the box has been measured: it is invisible until then.
  const [place, setPlace] = useState<PopoverPlace>();

  const onMeasure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    triggerRef.current?.measureInWindow((x, y, width, height) => {
      setPlace(
        getState(
          width,
          height,
          x,
          y,
          triggerAlignment,
          triggerOffsetX,
          triggerOffsetY,
          layout.width,
          layout.height,
          window.width,
          window.height,
          gap,
        ),
      );
    });
  };

  // The same function for the hook's whole life, as users run it in effects.
  const onMeasureClear = useCallback(() => setPlace(undefined), []);

  return { triggerRef, place, onMeasure, onMeasureClear };
};
