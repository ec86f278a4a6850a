/*
 * Styles the switch's row and label. The label has a colour for each mix of selected and disabled,
 * and the variants change nothing but colour, so they are meant to lie over `label`.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'components.switch.spacing.gap',
    padding: 'global.spacing.sm1',
  },
  label: { flexShrink: 1, color: 'components.switch.color.unselected.label.default' },
  label_disabled: { color: 'components.switch.color.unselected.label.disabled' },
  label_selected: { color: 'components.switch.color.selected.label.default' },
  label_selected_disabled: { color: 'components.switch.color.selected.label.disabled' },
});
