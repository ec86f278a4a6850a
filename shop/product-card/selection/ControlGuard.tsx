import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { DisabledTooltip } from '../../add-on-subscription/DisabledTooltip';
import type { Control } from './useProductControls';

interface Props
  extends Pick<
    ComponentProps<typeof DisabledTooltip>,
    'children' | 'triggerAlignment' | 'hasWorkingControls' | 'label'
  > {
  control: Omit<Control, 'onPress'>;
}

const ignore = () => undefined;

/**
 * Explains why a control is disabled. It also keeps presses on a disabled control from reaching the card, which would
 * open the product.
 */
export const ControlGuard = ({ control: { isDisabled, reason }, ...props }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={ignore}>
    <DisabledTooltip {...props} disabled={isDisabled && Boolean(reason)} reason={reason} />
  </Pressable>
);
