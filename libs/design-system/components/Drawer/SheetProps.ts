import type { ReactElement, ReactNode, Ref } from 'react';
import type { ColorValue } from 'react-native';
import type { SheetSize } from './sheetSizes';

export interface SheetHandle {
  /** Shows the sheet at its first size. */
  present: () => void;
  /** Closes the sheet; does nothing when it is closed. */
  dismiss: () => void;
  /** Moves an open sheet to another of its sizes; an index that the list doesn't hold is ignored. */
  resize: (index: number) => void;
}

/** What the drawer asks of a platform's bottom sheet. The children stay mounted while the sheet is closed. */
export interface SheetProps {
  ref: Ref<SheetHandle>;
  testID: string;
  name: string;
  sizes: SheetSize[];
  cornerRadius: number;
  backgroundColor?: ColorValue;
  hasGrabber: boolean;
  isDimmed: boolean;
  footer?: ReactElement;
  /** Both carry the index of the size now shown. */
  onPresented: (index: number) => void;
  onSizeChanged: (index: number) => void;
  onDismissed: () => void;
  onAccessibilityEscape: () => void;
  children: ReactNode;
}
