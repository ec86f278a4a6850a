import { createStylesConfigFor } from '../../theme/stylesConfig';

export type ChipVariant = 'base' | 'level1';

export const stylesConfig = ({ variant }: { variant: ChipVariant }) =>
  createStylesConfigFor()({
    container: { flexDirection: 'row' },
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      flexShrink: 1,
      backgroundColor: `components.tagAction.color.${variant}.background.default`,
      borderColor: `components.tagAction.color.${variant}.border.default`,
      borderRadius: 'components.tagAction.borderRadius.default',
      borderWidth: 'components.tagAction.borderWidth.default',
      paddingHorizontal: 'components.tagAction.spacing.md.paddingHorizontal',
      paddingVertical: 'components.tagAction.spacing.md.paddingVertical',
      gap: 'components.tagAction.spacing.md.gap',
    },
    tag_iconOnly: {
      paddingHorizontal: 'components.tagAction.spacing.mdIcon.paddingHorizontal',
      paddingVertical: 'components.tagAction.spacing.mdIcon.paddingVertical',
    },
    tag_pressed: {
      backgroundColor: `components.tagAction.color.${variant}.background.pressed`,
      borderColor: `components.tagAction.color.${variant}.border.pressed`,
    },
    tag_disabled: {
      backgroundColor: `components.tagAction.color.${variant}.background.disabled`,
      borderColor: `components.tagAction.color.${variant}.border.disabled`,
    },
    text: { flexShrink: 1, color: `components.tagAction.color.${variant}.foreground.default` },
    text_pressed: { color: `components.tagAction.color.${variant}.foreground.pressed` },
    text_disabled: { color: `components.tagAction.color.${variant}.foreground.disabled` },
  });
