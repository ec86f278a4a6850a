/*
 * Works out a tag's styles from its size, type, variant, radius and optional colours. Token paths
 * are put together from those words, so each must be a key of the theme. The base styles carry the
 * caller's colours, while those for selected, pressed and disabled name fixed tokens to lie over
 * them.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { ColorToken } from '../../theme/VantileTheme';

/** A token path or a plain colour. */
type TagColor = ColorToken | `#${string}` | `rgb${string}`;

export interface TagLook {
  size: 'xs' | 'sm' | 'md';
  type: 'static' | 'interactive';
  variant: 'primary' | 'secondary';
  radius: 'rectangular' | 'pill';
  color?: TagColor;
  backgroundColor?: TagColor;
  /**
   * Without effect on a primary tag, whose styles set no border colour.
   */
  borderColor?: TagColor;
}

/**
 * A colour left out falls back to a token: an interactive, primary tag gets
 * `components.tag.color.interactive.primary.foreground.default` for its text. The border's path
 * always says `secondary`, as only that variant uses it.
 */
export const stylesConfig = ({
  size,
  type,
  variant,
  radius,
  color = `components.tag.color.${type}.${variant}.foreground.default`,
  backgroundColor = `components.tag.color.${type}.${variant}.background.default`,
  borderColor = `components.tag.color.${type}.secondary.border.default`,
}: TagLook) => {
  // Decides what a state recolours: selected and disabled change the background of a primary tag
  // but the border of a secondary one, whose background they leave alone. Pressed changes the
  // background of both.
  const isPrimary = variant === 'primary';

  // The minimum of 48 is set on the container, so an interactive tag gets room for a finger while
  // its visible part keeps its own size. Selected and pressed both set a primary tag's background,
  // hence a separate style for the two together.
  return createStylesConfigFor()({
    container: {
      ...(type === 'interactive' && { minWidth: 48, minHeight: 48 }),
      alignItems: 'center',
      justifyContent: 'center',
    },
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      maxWidth: '100%',
      paddingHorizontal: `components.tag.spacing.${size}.paddingHorizontal`,
      paddingVertical: `components.tag.spacing.${size}.paddingVertical`,
      gap: `components.tag.spacing.${size}.gap`,
      backgroundColor,
      borderRadius: `components.tag.borderRadius.${radius}`,
      borderWidth: `components.tag.borderWidth.${variant}.default`,
      ...(!isPrimary && { borderColor }),
    },
    tag_selected: {
      borderWidth: `components.tag.borderWidth.${variant}.selected`,
      ...(isPrimary
        ? { backgroundColor: 'components.tag.color.interactive.primary.background.selected.default' }
        : { borderColor: 'components.tag.color.interactive.secondary.border.selected' }),
    },
    tag_pressed: {
      backgroundColor: `components.tag.color.interactive.${variant}.background.pressed`,
      ...(isPrimary && { borderWidth: 'components.tag.borderWidth.primary.pressed' }),
    },
    tag_disabled: isPrimary
      ? { backgroundColor: 'components.tag.color.interactive.primary.background.disabled' }
      : { borderColor: 'components.tag.color.interactive.secondary.border.disabled' },
    tag_selectedPressed: {
      backgroundColor: `components.tag.color.interactive.${variant}.background.selected.pressed`,
    },
    text: { flexShrink: 1, color },
    text_selected: { color: `components.tag.color.interactive.${variant}.foreground.selected` },
    text_disabled: { color: `components.tag.color.interactive.${variant}.foreground.disabled` },
  });
};
