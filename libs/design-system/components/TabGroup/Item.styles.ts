/*
 * Gives one tab its base look and the variants that `Item` lays over it while the tab is pressed
 * or selected or its line is hidden. The line's width is set in the base alone, so a change of
 * state recolours the line and doesn't move the title.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

/**
 * A function, because `expandToFullWidth` shapes the base itself. When true, `flex: 1` gives each
 * tab an equal share of the row; when false, spreading `false` adds no key at all.
 */
export const stylesConfig = ({ expandToFullWidth }: { expandToFullWidth: boolean }) =>
  createStylesConfigFor()({
    itemContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'components.tabGroup.color.background.default',
      borderBottomWidth: 'components.tabGroup.borderWidth.inline.bottom.default',
      borderBottomColor: 'components.tabGroup.color.border.unselected.default',
      paddingHorizontal: 'components.tabGroup.spacing.padding',
      paddingVertical: 'global.spacing.xs',
      columnGap: 'components.tabGroup.spacing.gapX',
      rowGap: 'components.tabGroup.spacing.gapY',
      minHeight: 48,
      // With a large system font a row that doesn't scroll breaks its titles rather than leave the screen.
      flexShrink: 1,
      ...(expandToFullWidth && { flex: 1 }),
    },
    itemContainer_hideBorderBottom: { borderBottomColor: 'global.color.transparent' },
    itemContainer_pressed: {
      backgroundColor: 'components.tabGroup.color.background.pressed',
      borderBottomColor: 'components.tabGroup.color.border.unselected.pressed',
    },
    itemContainer_selected: { borderBottomColor: 'components.tabGroup.color.border.selected.default' },
    text: { flexShrink: 1, color: 'components.tabGroup.color.foreground.unselected.default' },
    text_selected: { color: 'components.tabGroup.color.foreground.selected.default' },
  });
