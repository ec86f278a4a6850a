import { onSignOut } from '@app/sign-out/onSignOut';
import { create } from 'zustand';

interface Confirmation {
  /** Both as texts in the customer's language. */
  deliveryDate: string;
  cutOffDate: string;
  onViewCart: () => void;
  onKeepShopping: () => void;
}

interface UnskipConfirmationDrawerStore extends Confirmation {
  isVisible: boolean;
  show: (confirmation: Confirmation) => void;
  hide: () => void;
}

const closed = {
  isVisible: false,
  deliveryDate: '',
  cutOffDate: '',
  onViewCart: () => undefined,
  onKeepShopping: () => undefined,
};

/** The drawer that confirms an unskipped week, whichever stack shows it. */
export const useUnskipConfirmationDrawer = create<UnskipConfirmationDrawerStore>((set) => ({
  ...closed,
  show: (confirmation) => set({ ...confirmation, isVisible: true }),
  hide: () => set(closed),
}));

onSignOut(() => useUnskipConfirmationDrawer.getState().hide());
