import { onSignOut } from '@app/sign-out/onSignOut';
import { create } from 'zustand';

interface FiltersModalStore {
  isShown: boolean;
  show: () => void;
  hide: () => void;
}

/** Whether the drawer with all filters is open, whichever stack shows it. */
export const useFiltersModal = create<FiltersModalStore>((set) => ({
  isShown: false,
  show: () => set({ isShown: true }),
  hide: () => set({ isShown: false }),
}));

onSignOut(() => useFiltersModal.getState().hide());
