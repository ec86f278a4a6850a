import { onSignOut } from '@app/sign-out/onSignOut';
import { create } from 'zustand';
import type { ExternalRecipeListItem } from '../data/recipeSchemas';

export type SaveState =
  | { status: 'idle' }
  | { status: 'loading'; pendingSaveUrl: string }
  | { status: 'success'; lastSavedRecipe: ExternalRecipeListItem }
  | { status: 'error'; error: unknown };

interface AddRecipeLinkStore {
  isDrawerVisible: boolean;
  /** Several links may be saved at once: this is the state of the one that started or ended last. */
  saveState: SaveState;
  showDrawer: () => void;
  hideDrawer: () => void;
  clearError: () => void;
  resetSaveState: () => void;
  onSaveRecipeLink: (url: string) => void;
}

const idle: SaveState = { status: 'idle' };

/** Whether the drawer for a link is open, and how saving the link goes. */
export const useAddRecipeLinkStore = create<AddRecipeLinkStore>((set) => ({
  isDrawerVisible: false,
  saveState: idle,
  // Opening the drawer clears the error of the last save.
  showDrawer: () =>
    set(({ saveState }) => ({ isDrawerVisible: true, saveState: getIsError(saveState) ? idle : saveState })),
  hideDrawer: () => set({ isDrawerVisible: false }),
  clearError: () => set({ saveState: idle }),
  resetSaveState: () => set({ saveState: idle }),
  onSaveRecipeLink: (pendingSaveUrl) =>
    set({ saveState: { status: 'loading', pendingSaveUrl }, isDrawerVisible: false }),
}));

onSignOut(() => useAddRecipeLinkStore.setState(useAddRecipeLinkStore.getInitialState()));

export const getIsLoading = ({ status }: SaveState) => status === 'loading';
export const getIsError = ({ status }: SaveState) => status === 'error';
export const getError = (state: SaveState) => (state.status === 'error' ? state.error : null);
export const getLastSavedRecipe = (state: SaveState) => (state.status === 'success' ? state.lastSavedRecipe : null);
export const getPendingSaveUrl = (state: SaveState) => (state.status === 'loading' ? state.pendingSaveUrl : null);
