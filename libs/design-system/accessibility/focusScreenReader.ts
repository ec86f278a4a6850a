import type { RefObject } from 'react';
import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

// React Native doesn't tell when a window has faded in, and a focus that moves earlier is lost.
const WINDOW_FADE_DURATION = 300;

/** Moves the screen reader to an element of a window that is just opening. Returns how to call it off. */
export const focusScreenReader = (ref: RefObject<HostInstance | null>) => {
  const timer = setTimeout(() => {
    if (!ref.current) return;
    if (Platform.OS === 'web') focusInBrowser(ref.current as unknown as HTMLElement);
    else AccessibilityInfo.sendAccessibilityEvent(ref.current, Platform.OS === 'android' ? 'viewHoverEnter' : 'focus');
  }, WINDOW_FADE_DURATION);
  return () => clearTimeout(timer);
};

const focused = new WeakSet<HTMLElement>();

// Screen reader and keyboard share one focus in the browser: taking it a second time would interrupt typing.
const focusInBrowser = (element: HTMLElement) => {
  if (focused.has(element)) return;
  focused.add(element);
  if (!element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    // A ring would promise something to press.
    element.style.outline = 'none';
  }
  element.focus();
};
