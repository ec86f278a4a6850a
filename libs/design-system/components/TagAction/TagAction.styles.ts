/*
 * Builds the style configuration of the chips out of token paths. The shared function takes the
 * token group and the variant and puts both into its paths, so the two chips keep one layout and
 * differ by tokens. The action chip adds a slot for an icon without a label.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

/**
 * Goes into the paths as it is, so each value must be a key under `color` in both token groups:
 * `tagFilter` and `level1` give `components.tagFilter.color.level1.background.default`.
 */
export type ChipVariant = 'base' | 'level1';

/** What both chips, `TagAction` and `TagFilter`, have in common but for their tokens. */
export const chipStylesConfig = (tokens: 'tagAction' | 'tagFilter', variant: ChipVariant) =>
  createStylesConfigFor()({
    container: { flexDirection: 'row' },
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      flexShrink: 1,
      backgroundColor: `components.${tokens}.color.${variant}.background.default`,
      borderColor: `components.${tokens}.color.${variant}.border.default`,
      borderRadius: `components.${tokens}.borderRadius.default`,
      borderWidth: `components.${tokens}.borderWidth.default`,
      paddingHorizontal: `components.${tokens}.spacing.md.paddingHorizontal`,
      paddingVertical: `components.${tokens}.spacing.md.paddingVertical`,
      gap: `components.${tokens}.spacing.md.gap`,
    },
    tag_pressed: {
      backgroundColor: `components.${tokens}.color.${variant}.background.pressed`,
      borderColor: `components.${tokens}.color.${variant}.border.pressed`,
    },
    tag_disabled: {
      backgroundColor: `components.${tokens}.color.${variant}.background.disabled`,
      borderColor: `components.${tokens}.color.${variant}.border.disabled`,
    },
    text: { flexShrink: 1, color: `components.${tokens}.color.${variant}.foreground.default` },
    text_pressed: { color: `components.${tokens}.color.${variant}.foreground.pressed` },
    text_disabled: { color: `components.${tokens}.color.${variant}.foreground.disabled` },
  });

/**
 * The icon slot is added here and not in the shared part, because `TagFilter` takes no `iconOnly`.
 * It sets just the paddings; the rest comes from `tag`.
 */
export const stylesConfig = ({ variant }: { variant: ChipVariant }) =>
  createStylesConfigFor()({
    ...chipStylesConfig('tagAction', variant),
    tag_iconOnly: {
      paddingHorizontal: 'components.tagAction.spacing.mdIcon.paddingHorizontal',
      paddingVertical: 'components.tagAction.spacing.mdIcon.paddingVertical',
    },
  });
