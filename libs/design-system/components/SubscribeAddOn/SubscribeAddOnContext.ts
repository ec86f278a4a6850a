/*
 * Hands a row's flags to the parts inside it.
 */
import { createContext, use } from 'react';

interface RowState {
  selected: boolean;
  disabled: boolean;
}

export const SubscribeAddOnContext = createContext<RowState | undefined>(undefined);

/**
 * With undefined as the default, a missing row differs from one whose flags are both false.
 */
export const useSubscribeAddOnContext = () => {
  const state = use(SubscribeAddOnContext);
  if (!state) throw new Error('SubscribeAddOn components must be used within <SubscribeAddOn />');
  return state;
};
