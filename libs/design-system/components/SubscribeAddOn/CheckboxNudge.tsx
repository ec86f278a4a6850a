/*
 * Puts a checkbox into a nudge as its trigger. The checkbox takes its state from the surrounding
 * row's context, so the caller doesn't repeat it.
 */
import type { ComponentProps } from 'react';
import { Checkbox } from '../Checkbox/Checkbox';
import { Nudge } from '../Nudge/Nudge';
import { useSubscribeAddOnContext } from './SubscribeAddOnContext';

/** The row's checkbox with a nudge that points at it. */
export const CheckboxNudge = ({
  testID = 'subscribe-add-on-checkbox-nudge',
  ...props
}: ComponentProps<typeof Nudge>) => {
  // Throws when there is no `SubscribeAddOn` around it.
  const { selected, disabled } = useSubscribeAddOnContext();

  // The caller's props come last and can replace the offset, and even the trigger.
  return (
    <Nudge
      testID={testID}
      triggerOffsetY={-12}
      trigger={<Checkbox testID={`${testID}-checkbox`} checked={selected} disabled={disabled} />}
      {...props}
    />
  );
};
CheckboxNudge.displayName = 'CheckboxNudge';
