import { getTooltipState } from '../Popover/placement';
import { type TriggerOptions, usePopoverLayout } from '../Popover/usePopoverLayout';

export const useTooltipLayout = (options: TriggerOptions) => usePopoverLayout(getTooltipState, options);
