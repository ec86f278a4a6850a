/*
 * Ties the looks of a radio button to theme tokens, for the row, the ring, the dot and the label.
 * Plain entries hold what stays the same in every state, such as the sizes. Entries with a suffix
 * hold only what differs, so each has to be layered over its plain entry and does not work alone.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

/**
 * The ring measures 20 and centres a dot of 12. `innerCircle` has no background, so the dot cannot
 * be seen until one of its selected entries applies. `outerCircle_selected_disabled` sets a width
 * only and relies on the entries beneath it for its colours.
 */
export const stylesConfig = createStylesConfig({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'components.radioButton.spacing.gap',
    padding: 'global.spacing.sm1',
  },
  outerCircle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: 'components.radioButton.color.border.default',
    borderRadius: 'components.radioButton.borderRadius.default',
    borderWidth: 'components.radioButton.borderWidth.unselected.default',
    backgroundColor: 'components.radioButton.color.unselected.background.default',
  },
  outerCircle_pressed: {
    borderColor: 'components.radioButton.color.border.pressed',
    borderWidth: 'components.radioButton.borderWidth.unselected.pressed',
    backgroundColor: 'components.radioButton.color.unselected.background.pressed',
  },
  outerCircle_disabled: {
    borderColor: 'components.radioButton.color.border.disabled',
    borderWidth: 'components.radioButton.borderWidth.unselected.disabled',
    backgroundColor: 'components.radioButton.color.unselected.background.disabled',
  },
  outerCircle_selected: { borderWidth: 'components.radioButton.borderWidth.selected.default' },
  outerCircle_selected_pressed: {
    borderWidth: 'components.radioButton.borderWidth.selected.pressed',
    borderColor: 'components.radioButton.color.border.pressed',
    backgroundColor: 'components.radioButton.color.unselected.background.pressed',
  },
  outerCircle_selected_disabled: { borderWidth: 'components.radioButton.borderWidth.selected.disabled' },
  innerCircle: { width: 12, height: 12, borderRadius: 'components.radioButton.borderRadius.default' },
  innerCircle_selected: { backgroundColor: 'components.radioButton.color.selected.background.default' },
  innerCircle_selected_pressed: { backgroundColor: 'components.radioButton.color.selected.background.pressed' },
  innerCircle_selected_disabled: { backgroundColor: 'components.radioButton.color.selected.background.disabled' },
  label: { flexShrink: 1, color: 'components.radioButton.color.label.default' },
  label_disabled: { color: 'components.radioButton.color.label.disabled' },
});
