import type { ColorToken, IconName } from '@libs/design-system';
import type { RefObject } from 'react';
import type { AccessibilityProps, View } from 'react-native';
import { create } from 'zustand';

export type ToastVariant = 'success' | 'error' | 'info' | 'warning';

export interface ToastMessage {
  /** The caller's name for it. */
  id: string;
  variant: ToastVariant;
  title?: string;
  description?: string;
  /** In place of the variant's own. */
  icon?: { name?: IconName; color?: ColorToken };
  /** A link after the text; without `onPress` it opens the named route. */
  action?: { label: string; onPress?: () => void; screenName?: string; params?: object };
  /** Anything but false: it hides by itself, and a tap dismisses it. */
  autoHide?: boolean;
  /** Milliseconds until it starts to fade. */
  duration?: number;
  accessibilityLabel?: string;
  accessibilityLiveRegion?: AccessibilityProps['accessibilityLiveRegion'];
}

type AnchorRef = RefObject<View | null>;

interface ToastStore {
  activeToast: ToastMessage | null;
  /** The view above which a toast floats, such as a screen's call to action. */
  anchorRef: AnchorRef | null;
  /** The key of the route that the anchor stands in. */
  anchorScreen?: string;
  showToast: (toast: ToastMessage) => void;
  hideToast: () => void;
  setAnchorRef: (anchorRef: AnchorRef | null, anchorScreen?: string) => void;
}

/**
 * One toast at a time in the whole app: every mounted navigation root shows it, and a newer one replaces it. It goes when
 * another screen sets its anchor. It stays when its own screen does so, which may have been loading until then.
 */
export const useToastStore = create<ToastStore>((set) => ({
  activeToast: null,
  anchorRef: null,
  showToast: (activeToast) =>
    // An anchor whose view has gone belongs to a screen that was left, and the next one must not end this toast.
    set(({ anchorRef }) => ({ activeToast, anchorRef: anchorRef?.current ? anchorRef : null })),
  hideToast: () => set({ activeToast: null }),
  setAnchorRef: (anchorRef, anchorScreen) =>
    set((state) => {
      if (anchorRef === state.anchorRef) return state;
      // The same screen sets another anchor when it has loaded anew: its button is a new view then.
      const isSameScreen = !state.anchorRef || (anchorScreen !== undefined && anchorScreen === state.anchorScreen);
      return { anchorRef, anchorScreen, activeToast: isSameScreen ? state.activeToast : null };
    }),
}));

const { showToast, hideToast } = useToastStore.getState();
const actions = { showToast, hideToast };

/** Doesn't read the store, so that its callers aren't redrawn when a toast comes or goes. */
export const useToast = () => actions;
