import { onSignOut } from '@app/sign-out/onSignOut';
import { create } from 'zustand';
import type { ExternalRecipe, FieldErrors } from '../data/recipeSchemas';
import { checkIfChanged, createForm, generateId, type IngredientRow, type RecipeForm } from './recipeForm';

interface EditRecipeState extends RecipeForm {
  recipeId: string | null;
  /** The recipe as it was loaded or last saved. */
  originalData: ExternalRecipe | null;
  thumbnailUrl: string | null;
  hasUnsavedChanges: boolean;
  saveState: 'idle' | 'saving' | 'success' | 'error';
  errorMessage: string | null;
  fieldErrors: FieldErrors;
}

interface EditRecipeActions {
  loadRecipeData: (recipe: ExternalRecipe) => void;
  updateTitle: (title: string) => void;
  updateSource: (source: string) => void;
  addIngredient: () => void;
  removeIngredient: (id: string) => void;
  updateIngredient: (id: string, field: Exclude<keyof IngredientRow, 'id'>, text: string) => void;
  addStep: () => void;
  removeStep: (id: string) => void;
  updateStep: (id: string, instructions: string) => void;
  reorderSteps: (from: number, to: number) => void;
  resetForm: () => void;
  startSaving: () => void;
  saveSuccess: (recipe: ExternalRecipe) => void;
  saveError: (message: string, fieldErrors?: FieldErrors) => void;
  resetSaveState: () => void;
  clearForm: () => void;
}

const notSaving = { saveState: 'idle', errorMessage: null, fieldErrors: {} } as const;

const emptyForm: EditRecipeState = {
  recipeId: null,
  originalData: null,
  title: '',
  source: '',
  ingredients: [],
  steps: [],
  thumbnailUrl: null,
  hasUnsavedChanges: false,
  ...notSaving,
};

const without = <Row extends { id: string }>(rows: Row[], id: string) => rows.filter((row) => row.id !== id);

const replace = <Row extends { id: string }>(rows: Row[], id: string, change: Partial<Row>) =>
  rows.map((row) => (row.id === id ? { ...row, ...change } : row));

/** The one recipe that is being edited. */
export const useEditRecipeStore = create<EditRecipeState & { actions: EditRecipeActions }>((set) => {
  const edit = (change: (form: RecipeForm) => Partial<RecipeForm>) =>
    set((state) => {
      const changed = change(state);
      const hasUnsavedChanges =
        state.originalData !== null && checkIfChanged({ ...state, ...changed }, state.originalData);
      return { ...changed, hasUnsavedChanges };
    });

  return {
    ...emptyForm,
    actions: {
      loadRecipeData: (recipe) =>
        set({
          ...emptyForm,
          ...createForm(recipe),
          recipeId: recipe.id,
          originalData: recipe,
          thumbnailUrl: recipe.thumbnail_url ?? null,
        }),
      updateTitle: (title) => edit(() => ({ title })),
      updateSource: (source) => edit(() => ({ source })),
      addIngredient: () =>
        edit(({ ingredients }) => ({ ingredients: [...ingredients, { id: generateId(), name: '', quantity: '' }] })),
      removeIngredient: (id) => edit(({ ingredients }) => ({ ingredients: without(ingredients, id) })),
      updateIngredient: (id, field, text) =>
        edit(({ ingredients }) => ({ ingredients: replace(ingredients, id, { [field]: text }) })),
      addStep: () => edit(({ steps }) => ({ steps: [...steps, { id: generateId(), instructions: '' }] })),
      removeStep: (id) => edit(({ steps }) => ({ steps: without(steps, id) })),
      updateStep: (id, instructions) => edit(({ steps }) => ({ steps: replace(steps, id, { instructions }) })),
      reorderSteps: (from, to) =>
        edit(({ steps }) => {
          const moved = steps[from];
          return moved && steps[to] ? { steps: without(steps, moved.id).toSpliced(to, 0, moved) } : {};
        }),
      resetForm: () =>
        set(({ originalData }) =>
          originalData ? { ...createForm(originalData), hasUnsavedChanges: false, ...notSaving } : {},
        ),
      startSaving: () => set({ ...notSaving, saveState: 'saving' }),
      saveSuccess: (originalData) =>
        set({ ...notSaving, saveState: 'success', originalData, hasUnsavedChanges: false }),
      saveError: (errorMessage, fieldErrors = {}) => set({ saveState: 'error', errorMessage, fieldErrors }),
      resetSaveState: () => set(notSaving),
      clearForm: () => set(emptyForm),
    },
  };
});

onSignOut(() => useEditRecipeStore.getState().actions.clearForm());

export const useEditRecipeId = () => useEditRecipeStore(({ recipeId }) => recipeId);
export const useEditRecipeTitle = () => useEditRecipeStore(({ title }) => title);
export const useEditRecipeSource = () => useEditRecipeStore(({ source }) => source);
export const useEditRecipeIngredients = () => useEditRecipeStore(({ ingredients }) => ingredients);
export const useEditRecipeSteps = () => useEditRecipeStore(({ steps }) => steps);
export const useEditRecipeThumbnailUrl = () => useEditRecipeStore(({ thumbnailUrl }) => thumbnailUrl);
export const useEditRecipeHasUnsavedChanges = () => useEditRecipeStore(({ hasUnsavedChanges }) => hasUnsavedChanges);
export const useEditRecipeSaveState = () => useEditRecipeStore(({ saveState }) => saveState);
export const useEditRecipeErrorMessage = () => useEditRecipeStore(({ errorMessage }) => errorMessage);
export const useEditRecipeFieldErrors = () => useEditRecipeStore(({ fieldErrors }) => fieldErrors);
export const useEditRecipeActions = () => useEditRecipeStore(({ actions }) => actions);
export const useEditRecipeIsSaving = () => useEditRecipeSaveState() === 'saving';
export const useEditRecipeSaveSuccess = () => useEditRecipeSaveState() === 'success';
export const useEditRecipeSaveError = () => useEditRecipeSaveState() === 'error';
