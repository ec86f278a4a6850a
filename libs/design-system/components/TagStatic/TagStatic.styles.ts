/*
 * Turns size, type and variant of a static tag into token paths. There are no slots for pressed,
 * selected or disabled, so the tag has a single look.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

export type TagStaticType = 'subtle' | 'strong' | 'colored';
export type TagStaticVariant = 'v0' | 'v1' | 'v2' | 'v3' | 'v4' | 'v5';

/**
 * Each field is a part of a token path, so a new value needs tokens of that name. A new size needs
 * two spacing entries, such as `md` and `mdIcon`.
 */
export interface TagStaticLook {
  size: 'xs' | 'sm' | 'md' | 'lg';
  type: TagStaticType;
  variant: TagStaticVariant;
}

/**
 * The variant ends the colour paths: `subtle` and `v0` give
 * `components.tagStatic.color.subtle.background.v0`.
 */
export const stylesConfig = ({ size, type, variant }: TagStaticLook) =>
  createStylesConfigFor()({
    container: { flexDirection: 'row' },
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      flexShrink: 1,
      backgroundColor: `components.tagStatic.color.${type}.background.${variant}`,
      borderRadius: 'components.tagStatic.borderRadius.default',
      paddingHorizontal: `components.tagStatic.spacing.${size}.paddingHorizontal`,
      paddingVertical: `components.tagStatic.spacing.${size}.paddingVertical`,
      gap: `components.tagStatic.spacing.${size}.gap`,
    },
    tag_iconOnly: {
      paddingHorizontal: `components.tagStatic.spacing.${size}Icon.paddingHorizontal`,
      paddingVertical: `components.tagStatic.spacing.${size}Icon.paddingVertical`,
    },
    text: { flexShrink: 1, color: `components.tagStatic.color.${type}.foreground.${variant}` },
  });
