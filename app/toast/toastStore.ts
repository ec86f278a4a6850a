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
 * One toast at a time in the whole app: every mounted navigation root shows it, and a newer one replaces it. It speaks of the
 * screen on which it came up, so that another screen's anchor ends it. One that came before its screen had an anchor stays.
 */
export const useToastStore = create<ToastStore>((set) => ({
  activeToast: null,
  anchorRef: null,
  showToast: (activeToast) =>
    set(({ anchorRef }) => ({ activeToast, anchorRef: anchorRef?.current ? anchorRef : null })),
  hideToast: () => set({ activeToast: null }),
  setAnchorRef: (anchorRef, anchorScreen) =>
    set((state) => {
      if (anchorRef === state.anchorRef) return state;
      // A button goes while its screen loads, and comes back as another view.
      const isSameScreen = !state.anchorRef || (anchorScreen !== undefined && anchorScreen === state.anchorScreen);
      return { anchorRef, anchorScreen, activeToast: isSameScreen ? state.activeToast : null };
    }),
}));

const { showToast, hideToast } = useToastStore.getState();
const actions = { showToast, hideToast };

/** Callers don't redraw when a toast comes or goes. */
export const useToast = () => actions;
