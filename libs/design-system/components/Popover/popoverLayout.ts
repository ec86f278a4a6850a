import type { PopoverPlace } from './placement';

/** Where a floating box stands. It is invisible until it has been measured. */
export interface PopoverLayoutState extends Omit<PopoverPlace, 'top' | 'left'> {
  top: number | null;
  left: number | null;
  measured: boolean;
}

type Action = { type: 'SET'; payload: PopoverLayoutState } | { type: 'RESET' };

export const initialPopoverLayout: PopoverLayoutState = {
  top: null,
  left: null,
  position: 'center',
  placement: 'top',
  arrowShift: 0,
  measured: false,
};

export const popoverLayoutReducer = (_: PopoverLayoutState, action: Action) =>
  action.type === 'SET' ? action.payload : initialPopoverLayout;
