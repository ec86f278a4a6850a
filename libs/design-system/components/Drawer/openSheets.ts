import { useSyncExternalStore } from 'react';

const openSheets = new Set<object>();
const listeners = new Set<() => void>();

/** Counts a sheet from when it has appeared until it has left the screen. */
export const setSheetOpen = (sheet: object, isOpen: boolean) => {
  if (openSheets.has(sheet) === isOpen) return;
  if (isOpen) openSheets.add(sheet);
  else openSheets.delete(sheet);
  for (const listener of [...listeners]) listener();
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Only who asks is drawn again for it. */
export const useHasOpenSheet = (isAsking: boolean) =>
  useSyncExternalStore(subscribe, () => isAsking && openSheets.size > 0);
