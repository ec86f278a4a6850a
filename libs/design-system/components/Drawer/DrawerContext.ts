/*
 * Hands a drawer's scroll ref down to the scrollable content below it; reading it outside a
 * provider throws.
 */
import { createContext, type Ref, useContext } from 'react';

interface DrawerContextValue {
  /** Belongs to the drawer's scrollable content. */
  scrollRef: Ref<never>;
}

export const DrawerContext = createContext<DrawerContextValue | undefined>(undefined);

export const useDrawerContext = () => {
  const context = useContext(DrawerContext);
  if (!context) throw new Error('Drawer scrollables must be used within <Drawer />');
  return context;
};
