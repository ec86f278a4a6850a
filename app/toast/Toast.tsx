import { useEffect } from 'react';
import { ToastBody } from './ToastBody';
import { useToastStore } from './toastStore';
import { useToastAnimation } from './useToastAnimation';

/** Shows the active toast in one mounted navigation root. */
export const Toast = () => {
  const activeToast = useToastStore((state) => state.activeToast);
  const hideToast = useToastStore((state) => state.hideToast);
  const anchorRef = useToastStore((state) => state.anchorRef);
  const { animatedStyle, fadeOut } = useToastAnimation(activeToast, () => {
    // A newer one may have come since the fade ended on the other thread, or in another root.
    if (useToastStore.getState().activeToast === activeToast) hideToast();
  });

  // A toast speaks of the screen on which it came up: another screen's anchor, or another root, ends it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the anchor changes
  useEffect(() => hideToast(), [anchorRef, hideToast]);

  return activeToast && <ToastBody toast={activeToast} animatedStyle={animatedStyle} fadeOut={fadeOut} />;
};
