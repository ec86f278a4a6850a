import { useToastStore } from '@app/toast/toastStore';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useStorefrontStore } from './useStorefrontStore';

/** Toasts float above the view that gets this reference, while its screen is in front and nothing lies over it. */
export const useToastAnchor = () => {
  const anchor = useRef<View>(null);
  const isFocused = useIsFocused();
  const isCustomizing = useStorefrontStore(({ customizationId }) => customizationId !== '');
  const setAnchorRef = useToastStore((state) => state.setAnchorRef);

  useEffect(() => {
    if (isFocused && !isCustomizing && anchor.current) setAnchorRef(anchor);
  }, [isFocused, isCustomizing, setAnchorRef]);

  return anchor;
};
