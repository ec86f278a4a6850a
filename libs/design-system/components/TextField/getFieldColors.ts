import type { ColorToken, VantileTheme } from '../../theme/VantileTheme';
import { type FieldState, getStatePrefix } from './FieldState';

interface Condition {
  disabled: boolean;
  readOnly: boolean;
  state: FieldState;
}

export const getIconColor = ({ disabled, readOnly, state }: Condition): ColorToken => {
  if (disabled) return 'components.inputField.color.icon.disabled';
  if (readOnly) return 'components.inputField.color.icon.readOnly';
  return `components.inputField.color.icon.${getStatePrefix(state)}default`;
};

export const getLabelColors = (
  { active, inactive }: VantileTheme['components']['inputField' | 'textArea']['color']['label'],
  { disabled, readOnly, state }: Condition,
) => {
  if (disabled) return { inactive: inactive.disabled, active: active.disabled };
  if (readOnly) return { inactive: inactive.default, active: active.readOnly };
  return { inactive: inactive.default, active: state === 'default' ? active.default : active[state].default };
};
