import { onSignOut } from '@app/sign-out/onSignOut';
import { create } from 'zustand';

export enum AddonSubscriptionModalType {
  SUBSCRIBE_OR_CHANGE_QUANTITY = 'SUBSCRIBE_OR_CHANGE_QUANTITY',
  PAUSE = 'PAUSE',
}

/** Which stepper button opened the drawer. The strip below an add-on opens it without an action. */
export enum AddonSubscriptionModalAction {
  INCREASE = 'INCREASE',
  DECREASE = 'DECREASE',
}

interface Subject {
  /** The shoppable id of the add-on that the drawer is about. */
  productId: string | null;
  type: AddonSubscriptionModalType;
  action?: AddonSubscriptionModalAction;
}

export interface AddonSubscriptionModalStore extends Subject {
  /** Whether the drawer is open. */
  isAddonSubscription: boolean;
  show: (subject: Subject) => void;
  hide: () => void;
}

const closed = {
  isAddonSubscription: false,
  productId: null,
  type: AddonSubscriptionModalType.SUBSCRIBE_OR_CHANGE_QUANTITY,
  action: undefined,
};

/** One drawer for the whole app: whichever shopping screen mounts it follows this store. */
export const useAddonSubscriptionModal = create<AddonSubscriptionModalStore>((set) => ({
  ...closed,
  show: ({ productId, type, action }) => set({ isAddonSubscription: true, productId, type, action }),
  hide: () => set(closed),
}));

onSignOut(() => useAddonSubscriptionModal.getState().hide());
