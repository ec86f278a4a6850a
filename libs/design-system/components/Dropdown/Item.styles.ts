import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  container: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    columnGap: 'components.dropdown.spacing.item.gapX',
    paddingHorizontal: 'components.dropdown.spacing.item.paddingHorizontal',
    paddingVertical: 'components.dropdown.spacing.item.lg.paddingVertical',
    backgroundColor: 'components.dropdown.color.item.background.default',
    borderRadius: 'components.dropdown.borderRadius.item',
  },
  container_pressed: { backgroundColor: 'components.dropdown.color.item.background.pressed' },
  container_selected: { backgroundColor: 'components.dropdown.color.item.background.selected.default' },
  container_selected_pressed: { backgroundColor: 'components.dropdown.color.item.background.selected.pressed' },
  contentContainer: { flexShrink: 1, rowGap: 'components.dropdown.spacing.item.gapY' },
  titleContainer: { flexDirection: 'row', alignItems: 'center', columnGap: 'components.dropdown.spacing.item.gapX' },
  title: { flexShrink: 1, color: 'components.dropdown.color.item.foreground.default' },
  helperText: { color: 'components.dropdown.color.item.foreground.default' },
  text_selected: { color: 'components.dropdown.color.item.foreground.selected' },
  text_disabled: { color: 'components.dropdown.color.item.foreground.disabled' },
});
