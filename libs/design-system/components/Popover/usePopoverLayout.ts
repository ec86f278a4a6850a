import { useCallback, useReducer, useRef } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import { type Alignment, getNudgeState, getTooltipState, type PopoverPlace } from './placement';

/** Where a floating box stands. It is invisible until it has been measured. */
export interface PopoverLayoutState extends Omit<PopoverPlace, 'top' | 'left'> {
  top: number | null;
  left: number | null;
  measured: boolean;
}

type Action = { type: 'SET'; payload: PopoverLayoutState } | { type: 'RESET' };

const initialState: PopoverLayoutState = {
  top: null,
  left: null,
  position: 'center',
  placement: 'top',
  arrowShift: 0,
  measured: false,
};

const reducer = (_: PopoverLayoutState, action: Action) => (action.type === 'SET' ? action.payload : initialState);

export interface TriggerOptions {
  /** The point of the trigger's edge that the arrow aims at. */
  triggerAlignment: Alignment;
  triggerOffsetX: number;
  triggerOffsetY: number;
}

export type PopoverLayout = ReturnType<typeof usePopoverLayout>;

/** Finds the place of a floating box beside its trigger, anew whenever the box is laid out. */
const usePopoverLayout = (
  getState: typeof getNudgeState,
  { triggerAlignment, triggerOffsetX, triggerOffsetY }: TriggerOptions,
) => {
  const gap = useVantileTheme().global.spacing.sm2;
  const window = useWindowDimensions();
  const triggerRef = useRef<View>(null);
  const [state, dispatch] = useReducer(reducer, initialState);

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

export const useNudgeLayout = (options: TriggerOptions) => usePopoverLayout(getNudgeState, options);

export const useTooltipLayout = (options: TriggerOptions) => usePopoverLayout(getTooltipState, options);
