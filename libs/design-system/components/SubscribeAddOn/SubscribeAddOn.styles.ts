/*
 * Describes the add-on row: its content takes the free width, and variants add the selected
 * background, the padding and the disabled text colour. The checkbox box is fixed at 24 by 24, so
 * the label keeps its place whatever the box holds. The box lets pointer events through to what
 * lies behind it.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 'global.spacing.none',
    width: '100%',
    gap: 'global.spacing.xs',
  },
  container_selected: { backgroundColor: 'alias.color.elevation.level1', borderRadius: 'global.borderRadius.md' },
  paddingHorizontalSmall: { paddingHorizontal: 'global.spacing.xs' },
  paddingHorizontalLarge: { paddingHorizontal: 'global.spacing.sm2' },
  contentContainer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xs' },
  checkboxContainer: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  text: { flexShrink: 1 },
  text_disabled: { color: 'alias.color.action.foreground.secondary.disabled' },
});
