import { onSignOut } from '@app/sign-out/onSignOut';
import { create } from 'zustand';
import type { Selection } from './selectionState';

interface DiscardModalStore {
  /** The dialog is shown. */
  isBelowMinimum: boolean;
  /** What "discard" puts back: the last selection that was big enough for a box. */
  lastAboveMinimumSelection?: Selection;
  setLastAboveMinimumSelection: (selection?: Selection) => void;
  show: () => void;
  hide: () => void;
}

/** The question whether a selection that is too small for a box may be dropped. */
export const useDiscardModalStore = create<DiscardModalStore>((set) => ({
  isBelowMinimum: false,
  lastAboveMinimumSelection: undefined,
  setLastAboveMinimumSelection: (lastAboveMinimumSelection) => set({ lastAboveMinimumSelection }),
  show: () => set({ isBelowMinimum: true }),
  hide: () => set({ isBelowMinimum: false }),
}));

onSignOut(() => useDiscardModalStore.setState(useDiscardModalStore.getInitialState()));
