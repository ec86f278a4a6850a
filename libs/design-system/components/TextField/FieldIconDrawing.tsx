import type { ReactNode } from 'react';
import type { IconName } from '../../drawings/icons';
import type { ColorToken } from '../../theme/VantileTheme';
import { Icon } from '../Icon/Icon';

/** An icon by its name, or a function that draws one in the colour of the field's state. */
export type FieldIcon = IconName | ((props: { color: ColorToken }) => ReactNode);

interface Props {
  icon?: FieldIcon;
  position: string;
  color: ColorToken;
  /** The field's test id. */
  testID: string;
}

export const FieldIconDrawing = ({ icon, position, color, testID }: Props) => {
  if (typeof icon === 'function') return icon({ color });
  return icon && <Icon icon={icon} color={color} testID={`${testID}-${position}-icon`} />;
};
