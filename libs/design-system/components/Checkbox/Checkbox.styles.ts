/*
 * Holds the checkbox's styles as theme tokens, apart from the fixed size of the box. The box has a
 * style for each state, and checked variants that go on top of them.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

/**
 * The checked styles name just what differs, so they depend on the unchecked ones for size, radius
 * and border width. A disabled checked box also makes its border transparent, leaving the filled
 * background alone. `flexShrink` lets a long label wrap within the row.
 */
export const stylesConfig = createStylesConfig({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'components.checkbox.spacing.gap',
    padding: 'global.spacing.sm1',
  },
  checkbox: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: 'components.checkbox.color.border.default',
    borderRadius: 'components.checkbox.borderRadius.input',
    borderWidth: 'components.checkbox.borderWidth.unselected.default',
    backgroundColor: 'components.checkbox.color.unselected.background.default',
  },
  checkbox_pressed: {
    borderColor: 'components.checkbox.color.border.pressed',
    borderWidth: 'components.checkbox.borderWidth.unselected.pressed',
    backgroundColor: 'components.checkbox.color.unselected.background.pressed',
  },
  checkbox_disabled: {
    borderColor: 'components.checkbox.color.border.disabled',
    borderWidth: 'components.checkbox.borderWidth.unselected.disabled',
    backgroundColor: 'components.checkbox.color.unselected.background.disabled',
  },
  checkbox_checked: { backgroundColor: 'components.checkbox.color.selected.background.default' },
  checkbox_checked_pressed: { backgroundColor: 'components.checkbox.color.selected.background.pressed' },
  checkbox_checked_disabled: {
    borderColor: 'transparent',
    backgroundColor: 'components.checkbox.color.selected.background.disabled',
  },
  label: { flexShrink: 1, color: 'components.checkbox.color.label.default' },
  label_disabled: { color: 'components.checkbox.color.label.disabled' },
});
