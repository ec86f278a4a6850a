import { useCallback, useReducer, useRef } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import type { Alignment, getNudgeState } from './placement';
import { initialPopoverLayout, popoverLayoutReducer } from './popoverLayout';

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
  const [state, dispatch] = useReducer(popoverLayoutReducer, initialPopoverLayout);

  const onMeasure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    triggerRef.current?.measureInWindow((x, y, width, height) => {
      const place = getState(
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
      );
      dispatch({ type: 'SET', payload: { ...place, measured: true } });
    });
  };

  // The same function for the hook's whole life, as users run it in effects.
  const onMeasureClear = useCallback(() => dispatch({ type: 'RESET' }), []);

  return { triggerRef, state, onMeasure, onMeasureClear };
};
