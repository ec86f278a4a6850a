import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { ChipVariant } from '../TagAction/TagAction.styles';

export const stylesConfig = ({ variant }: { variant: ChipVariant }) =>
  createStylesConfigFor()({
    container: { flexDirection: 'row' },
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      flexShrink: 1,
      backgroundColor: `components.tagFilter.color.${variant}.background.default`,
      borderColor: `components.tagFilter.color.${variant}.border.default`,
      borderRadius: 'components.tagFilter.borderRadius.default',
      borderWidth: 'components.tagFilter.borderWidth.default',
      paddingHorizontal: 'components.tagFilter.spacing.md.paddingHorizontal',
      paddingVertical: 'components.tagFilter.spacing.md.paddingVertical',
      gap: 'components.tagFilter.spacing.md.gap',
    },
    tag_selected: { backgroundColor: `components.tagFilter.color.${variant}.background.selected.default` },
    tag_pressed: {
      backgroundColor: `components.tagFilter.color.${variant}.background.pressed`,
      borderColor: `components.tagFilter.color.${variant}.border.pressed`,
    },
    tag_disabled: {
      backgroundColor: `components.tagFilter.color.${variant}.background.disabled`,
      borderColor: `components.tagFilter.color.${variant}.border.disabled`,
    },
    tag_selectedPressed: { backgroundColor: `components.tagFilter.color.${variant}.background.selected.press` },
    text: { flexShrink: 1, color: `components.tagFilter.color.${variant}.foreground.default` },
    text_selected: { color: `components.tagFilter.color.${variant}.foreground.selected.default` },
    text_pressed: { color: `components.tagFilter.color.${variant}.foreground.pressed` },
    text_disabled: { color: `components.tagFilter.color.${variant}.foreground.disabled` },
    text_selectedPressed: { color: `components.tagFilter.color.${variant}.foreground.selected.pressed` },
  });
