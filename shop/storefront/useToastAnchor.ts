import { useToastStore } from '@app/toast/toastStore';
import { NavigationRouteContext, useIsFocused } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useStorefrontStore } from './useStorefrontStore';

/** Toasts float above the view that gets this reference, while its screen is in front and nothing lies over it. */
export const useToastAnchor = () => {
  const anchor = useRef<View>(null);
  const screen = use(NavigationRouteContext)?.key;
  const isFocused = useIsFocused();
  const isCustomizing = useStorefrontStore(({ customizationId }) => customizationId !== '');
  const setAnchorRef = useToastStore((state) => state.setAnchorRef);

  useEffect(() => {
    if (isFocused && !isCustomizing && anchor.current) setAnchorRef(anchor, screen);
  }, [isFocused, isCustomizing, screen, setAnchorRef]);

  return anchor;
};
