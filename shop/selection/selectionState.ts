import type {
  CartWithSelectionFragment,
  ProductSelectionFragment,
  UpdateCartErrorType,
  UpdateCartMutation,
} from '@graphql';

/** A week's cart, as the customer is changing it. */
export type Selection = CartWithSelectionFragment;
/** One line of it. */
export type SelectedProduct = ProductSelectionFragment;
export type ActionOverrides = Selection['actionOverrides'];

export interface SaveError {
  productId?: string | null;
  type: UpdateCartErrorType;
}

export type SaveAnswer = NonNullable<UpdateCartMutation['updateCart']>;

export interface SelectionState {
  selection?: Selection;
  /** What the gateway said against the last save. */
  errors?: SaveError[];
  /** The customer changed something that no answer of the gateway has replaced yet. */
  wasSelectionChanged: boolean;
  isSaving: boolean;
  /** With the last save, the gateway took a smaller box without asking. */
  seamlessDowngraded: boolean;
}

export const initialState: SelectionState = {
  selection: undefined,
  errors: undefined,
  wasSelectionChanged: false,
  isSaving: false,
  seamlessDowngraded: false,
};

/** How the product actions and the mutations change the store. */
export type UpdateSelection = (change: (state: SelectionState) => Partial<SelectionState>) => void;
