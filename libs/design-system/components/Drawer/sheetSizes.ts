type Percentage = `${number}%`;

/** A name, a share of the window or a number of points. */
export type DrawerSize = 'auto' | 'sm' | 'md' | 'lg' | Percentage | number;
export type SheetSize = 'auto' | 'small' | 'medium' | 'large' | Percentage | number;

const SHEET_SIZES = { auto: 'auto', sm: 'small', md: 'medium', lg: 'large' } as const;
const SHARES = { small: 0.25, medium: 0.5, large: 1 } as const;

export const convertDrawerSizeToSheetSize = (size: DrawerSize): SheetSize =>
  size in SHEET_SIZES ? SHEET_SIZES[size as keyof typeof SHEET_SIZES] : (size as SheetSize);

/** The part of the window that a sheet of this size covers; "auto" follows its content. */
export const getWindowShare = (size: SheetSize, windowHeight: number): number | 'auto' => {
  if (size === 'auto') return size;
  if (typeof size === 'number') return Math.min(size / windowHeight, 1);
  return size in SHARES ? SHARES[size as keyof typeof SHARES] : Number.parseFloat(size) / 100;
};
