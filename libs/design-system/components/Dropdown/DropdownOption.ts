/*
 * Describes one row of the dropdown: what it reports, shows and reads out.
 */
import type { IconName } from '../../drawings/icons';

export interface DropdownOption {
  /** No two options share one. */
  value: string;
  title: string;
  leadingIcon?: IconName;
  helperText?: string;
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}
