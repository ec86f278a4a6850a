import { onSignOut } from '@app/sign-out/onSignOut';
import type { IconName } from '@libs/design-system';
import { create } from 'zustand';

/** Milliseconds that a message stays. */
const FEEDBACK_BAR_DURATION = 5000;

export interface FeedbackBarModel {
  testID: string;
  variant: 'positive' | 'negative';
  message: string;
  icon: IconName;
}

interface FeedbackbarStore {
  uiModel?: FeedbackBarModel;
  show: (uiModel: FeedbackBarModel) => void;
  hide: () => void;
}

let timer: ReturnType<typeof setTimeout> | undefined;

/** What the cart's header tells for a while, also when the cart was closed and opened again in between. */
export const useFeedbackbarStore = create<FeedbackbarStore>((set, get) => ({
  uiModel: undefined,
  show: (uiModel) => {
    clearTimeout(timer);
    timer = setTimeout(() => get().hide(), FEEDBACK_BAR_DURATION);
    set({ uiModel });
  },
  hide: () => {
    clearTimeout(timer);
    set({ uiModel: undefined });
  },
}));

onSignOut(() => useFeedbackbarStore.getState().hide());
