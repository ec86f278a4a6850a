import { onSignOut } from '@app/sign-out/onSignOut';
import type { IconName } from '@libs/design-system';
import { create } from 'zustand';

/** How long a message stays, in milliseconds. */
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

/** The message in the cart's header. It outlives the screen: who closes the cart and opens it again still sees it. */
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
