import { useContext, useState } from 'react';
import { Platform } from 'react-native';
import { DrawerContext } from '../Drawer/DrawerContext';
import { useHasOpenSheet } from '../Drawer/openSheets';

/**
 * iOS drops a window that opens beside a sheet, also beside one that is closing, and never shows it later. So it opens
 * once the sheets have gone. One that stands in a sheet opens over it.
 */
export const useOpenAfterSheets = (visible: boolean): boolean => {
  const isInSheet = useContext(DrawerContext) !== undefined;
  const hasOpenSheet = useHasOpenSheet(visible && Platform.OS === 'ios' && !isInSheet);
  const [isOpen, setIsOpen] = useState(false);

  // A sheet that opens later lies over the window, and leaves it alone.
  const opens = visible && (isOpen || !hasOpenSheet);
  if (opens !== isOpen) setIsOpen(opens);
  return opens;
};
