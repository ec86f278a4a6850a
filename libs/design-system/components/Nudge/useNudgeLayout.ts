/*
 * Binds the popover's layout hook to the nudge's own placement rule.
 */
import { getNudgeState } from '../Popover/placement';
import { type TriggerOptions, usePopoverLayout } from '../Popover/usePopoverLayout';

export const useNudgeLayout = (options: TriggerOptions) => usePopoverLayout(getNudgeState, options);
