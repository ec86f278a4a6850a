import { useLayoutEffect } from 'react';
import { ToastBody } from './ToastBody';
import { useToastStore } from './toastStore';
import { useToastAnimation } from './useToastAnimation';

/** Shows the active toast in one mounted navigation root. */
export const Toast = () => {
  const activeToast = useToastStore((state) => state.activeToast);
  const hideToast = useToastStore((state) => state.hideToast);
  const { animatedStyle, fadeOut } = useToastAnimation(activeToast, () => {
    // A newer one may have come since the fade ended on the other thread, or in another root.
    if (useToastStore.getState().activeToast === activeToast) hideToast();
  });

  // It speaks of a screen in another root. This root's own screens show theirs a moment later.
  useLayoutEffect(() => hideToast(), [hideToast]);

  return activeToast && <ToastBody toast={activeToast} animatedStyle={animatedStyle} fadeOut={fadeOut} />;
};
