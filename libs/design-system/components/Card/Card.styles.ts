/*
 * Builds the style configs of the cards as theme token paths, not as final colours or sizes.
 * `baseStylesConfig` supplies the frame, and one further config for each kind of card supplies the
 * backgrounds of its states. A card resolves both and lays the second over the first, so the state
 * styles repeat a border only where it differs from the one at rest. Type, variant and padding are
 * pasted into the paths, so every combination used here needs a matching entry in the theme.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

/**
 * `marketing` and `themeElevated` match none of the conditions in `baseStylesConfig`, so they get
 * corners and padding but neither border nor shadow.
 */
export type CardVariant = 'elevated' | 'outlined' | 'benefits' | 'rewards' | 'marketing' | 'themeElevated';
export type SelectableCardVariant = 'elevated' | 'outlined' | 'transparent';
export type CardPadding = 'none' | 'dense' | 'medium' | 'loose';

interface BaseLook {
  /**
   * Part of the token path: an outlined static card takes its border colour from
   * `components.card.color.static.outlined.border.default`.
   */
  type: 'static' | 'navigational' | 'selectable';
  variant: CardVariant;
  padding: CardPadding;
}

/** What all three kinds of cards share: corners, padding, and the border or shadow of the variant. */
export const baseStylesConfig = ({ type, variant, padding }: BaseLook) =>
  createStylesConfigFor()({
    card: {
      borderRadius: 'components.card.borderRadius.default',
      padding: `components.card.spacing.${padding}`,
      ...(variant === 'outlined' && {
        borderColor: `components.card.color.${type}.outlined.border.default`,
        borderWidth: `components.card.borderWidth.${type}.default`,
      }),
      ...(variant === 'elevated' && {
        shadowColor: `components.card.shadow.${type}.elevated.default.shadowColor`,
        shadowOffset: {
          width: `components.card.shadow.${type}.elevated.default.shadowOffset.width`,
          height: `components.card.shadow.${type}.elevated.default.shadowOffset.height`,
        },
        shadowOpacity: `components.card.shadow.${type}.elevated.default.shadowOpacity`,
        shadowRadius: `components.card.shadow.${type}.elevated.default.shadowRadius`,
        elevation: `components.card.shadow.${type}.elevated.default.elevation`,
      }),
      ...((variant === 'benefits' || variant === 'rewards') && {
        borderTopLeftRadius: 'components.card.borderRadius.shaped.topLeft',
        borderBottomLeftRadius: 'components.card.borderRadius.shaped.bottomLeft',
        borderTopRightRadius: 'components.card.borderRadius.shaped.topRight',
        borderBottomRightRadius: 'components.card.borderRadius.shaped.bottomRight',
      }),
    },
  });

/**
 * A static card has no states, so one background is enough. With `benefits` the path becomes
 * `components.card.color.static.benefits.background.default`.
 */
export const staticStylesConfig = ({ variant }: { variant: CardVariant }) =>
  createStylesConfigFor()({
    card: { backgroundColor: `components.card.color.static.${variant}.background.default` },
  });

/**
 * Pressing changes just the background. Disabling an outlined card also swaps border colour and
 * width, since the base config knows only the border at rest.
 */
export const navigationalStylesConfig = ({ variant }: { variant: CardVariant }) =>
  createStylesConfigFor()({
    card: { backgroundColor: `components.card.color.navigational.${variant}.background.default` },
    card_pressed: { backgroundColor: `components.card.color.navigational.${variant}.background.pressed` },
    card_disabled: {
      backgroundColor: `components.card.color.navigational.${variant}.background.disabled`,
      ...(variant === 'outlined' && {
        borderColor: 'components.card.color.navigational.outlined.border.disabled',
        borderWidth: 'components.card.borderWidth.navigational.disabled',
      }),
    },
  });

/**
 * Placed absolutely, the check mark takes no room in the card, so selecting a card doesn't shift
 * its content. The high `zIndex` keeps it above children that come after it.
 */
const icon = { position: 'absolute', top: 'global.spacing.xs', right: 'global.spacing.xs', zIndex: 999 } as const;
/**
 * Shared by all states of the transparent variant, so none of them can bring a background back.
 */
const transparent = { backgroundColor: 'global.color.transparent' } as const;

/**
 * The transparent variant leaves early because it has no colour tokens of its own: the paths below
 * are built just for `elevated` and `outlined`. An outlined card changes its border when selected
 * or disabled, while an elevated one changes its background alone.
 */
export const selectableStylesConfig = ({ variant }: { variant: SelectableCardVariant }) =>
  variant === 'transparent'
    ? createStylesConfigFor()({
        icon,
        card: transparent,
        card_pressed: transparent,
        card_selected: transparent,
        card_disabled: transparent,
      })
    : createStylesConfigFor()({
        icon,
        // Selectable cards have no pressed background of their own: at rest and pressed they look like navigational ones.
        card: { backgroundColor: `components.card.color.navigational.${variant}.background.default` },
        card_pressed: { backgroundColor: `components.card.color.navigational.${variant}.background.pressed` },
        card_selected: {
          backgroundColor: `components.card.color.selectable.${variant}.background.selected`,
          ...(variant === 'outlined' && {
            borderColor: 'components.card.color.selectable.outlined.border.selected',
            borderWidth: 'components.card.borderWidth.selectable.selected',
          }),
        },
        card_disabled: {
          backgroundColor: `components.card.color.selectable.${variant}.background.disabled`,
          ...(variant === 'outlined' && {
            borderColor: 'components.card.color.selectable.outlined.border.disabled',
            borderWidth: 'components.card.borderWidth.selectable.disabled',
          }),
        },
      });
