import { onSignOut } from '@app/sign-out/onSignOut';
import { create } from 'zustand';
import type { ExternalRecipe, ExternalRecipeListItem } from '../data/recipeSchemas';

export type DeletableRecipe = ExternalRecipe | ExternalRecipeListItem;

type DeletionState =
  | { status: 'idle' }
  | { status: 'confirming' | 'deleting'; recipe: DeletableRecipe }
  | { status: 'success'; deletedRecipeId: string }
  | { status: 'error'; error: unknown; recipe: DeletableRecipe };

/** Registered by the screen on which the customer deletes a recipe. */
export interface DeletionCallbacks {
  onInitiate?: (recipe: DeletableRecipe) => void;
  onConfirm?: (recipe: DeletableRecipe) => Promise<void>;
  onCancel?: (recipe: DeletableRecipe) => void;
}

interface RecipeDeletionStore {
  deletionState: DeletionState;
  callbacks: DeletionCallbacks;
  registerCallbacks: (callbacks: DeletionCallbacks) => void;
  actions: {
    initiateDelete: (recipe: DeletableRecipe) => void;
    confirmDelete: () => Promise<void>;
    cancelDelete: () => void;
    reset: () => void;
  };
}

/** Milliseconds between "success" and "idle". */
const SUCCESS_DURATION = 100;

const idle: DeletionState = { status: 'idle' };

export const useRecipeDeletionStore = create<RecipeDeletionStore>((set, get) => {
  const setState = (deletionState: DeletionState) => set({ deletionState });
  /** Does nothing if the customer has closed the dialog since: it may be asking about another recipe by now. */
  const follow = (from: DeletionState, to: DeletionState) => {
    if (get().deletionState === from) setState(to);
  };

  return {
    deletionState: idle,
    callbacks: {},
    registerCallbacks: (callbacks) => set({ callbacks }),
    actions: {
      initiateDelete: (recipe) => {
        get().callbacks.onInitiate?.(recipe);
        setState({ status: 'confirming', recipe });
      },
      confirmDelete: async () => {
        const { deletionState, callbacks } = get();
        if (deletionState.status !== 'confirming') return;
        const { recipe } = deletionState;
        const deleting: DeletionState = { status: 'deleting', recipe };
        setState(deleting);
        try {
          await callbacks.onConfirm?.(recipe);
          const success: DeletionState = { status: 'success', deletedRecipeId: recipe.id };
          follow(deleting, success);
          setTimeout(() => follow(success, idle), SUCCESS_DURATION);
        } catch (error) {
          follow(deleting, { status: 'error', error, recipe });
        }
      },
      cancelDelete: () => {
        const { deletionState, callbacks } = get();
        if (deletionState.status === 'confirming' || deletionState.status === 'deleting')
          callbacks.onCancel?.(deletionState.recipe);
        setState(idle);
      },
      reset: () => setState(idle),
    },
  };
});

onSignOut(() => useRecipeDeletionStore.getState().actions.reset());

const getRecipe = (state: DeletionState) => ('recipe' in state ? state.recipe : null);

export const useRecipeDeletionState = () => useRecipeDeletionStore(({ deletionState }) => deletionState);
export const useRecipeDeletionActions = () => useRecipeDeletionStore(({ actions }) => actions);
export const useRecipeDeletionPendingRecipe = () =>
  useRecipeDeletionStore(({ deletionState }) => getRecipe(deletionState));
export const useRecipeDeletionShowDialog = () => useRecipeDeletionPendingRecipe() !== null;
export const useRecipeDeletionIsDeleting = () =>
  useRecipeDeletionStore(({ deletionState }) => deletionState.status === 'deleting');
export const useRecipeDeletionError = () =>
  useRecipeDeletionStore(({ deletionState }) => (deletionState.status === 'error' ? deletionState.error : null));
export const useRegisterDeletionCallbacks = () => useRecipeDeletionStore(({ registerCallbacks }) => registerCallbacks);
