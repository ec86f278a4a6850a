/*
 * Works out a banner's styles from its type and variant. The two together choose the colours,
 * while the variant alone decides the corners.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { ColorToken } from '../../theme/VantileTheme';

/**
 * Every pairing of the two is allowed, so the theme needs colour tokens for all six.
 */
export interface BannerLook {
  type: 'static' | 'navigational';
  variant: 'filled' | 'rewards' | 'benefits';
}

/**
 * Navigational colours have one level more than static ones, for the state. With "rewards" the
 * path ends in `navigational.rewards.foreground.default` or in `static.rewards.foreground`. It is
 * exported so that parts outside this style table can take the same colour as the text.
 */
export const getForeground = ({ type, variant }: BannerLook): ColorToken =>
  type === 'navigational'
    ? `components.bannerMessage.color.navigational.${variant}.foreground.default`
    : `components.bannerMessage.color.static.${variant}.foreground`;

/**
 * Both corner branches set the same four keys: "filled" uses one radius throughout, the other
 * variants a separate token for each corner. The pressed entry is built from navigational tokens
 * even for a static banner, so it must be applied to navigational ones only. The height is a
 * minimum, which lets longer text make the banner grow, and the link is held to half the width so
 * that it cannot crowd out the message.
 */
export const stylesConfig = ({ type, variant }: BannerLook) =>
  createStylesConfigFor()({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 56,
      paddingHorizontal: 'components.bannerMessage.spacing.paddingHorizontal',
      paddingVertical: 'components.bannerMessage.spacing.paddingVertical',
      gap: 'global.spacing.none',
      backgroundColor:
        type === 'navigational'
          ? `components.bannerMessage.color.navigational.${variant}.background.default`
          : `components.bannerMessage.color.static.${variant}.background`,
      ...(variant === 'filled'
        ? {
            borderTopLeftRadius: 'components.bannerMessage.borderRadius.default',
            borderTopRightRadius: 'components.bannerMessage.borderRadius.default',
            borderBottomLeftRadius: 'components.bannerMessage.borderRadius.default',
            borderBottomRightRadius: 'components.bannerMessage.borderRadius.default',
          }
        : {
            borderTopLeftRadius: 'components.bannerMessage.borderRadius.shaped.topLeft',
            borderTopRightRadius: 'components.bannerMessage.borderRadius.shaped.topRight',
            borderBottomLeftRadius: 'components.bannerMessage.borderRadius.shaped.bottomLeft',
            borderBottomRightRadius: 'components.bannerMessage.borderRadius.shaped.bottomRight',
          }),
    },
    navigational_container_pressed: {
      backgroundColor: `components.bannerMessage.color.navigational.${variant}.background.press`,
    },
    contentContainer: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-start',
      gap: 'components.bannerMessage.spacing.text.gap',
    },
    text: { flex: 1, color: getForeground({ type, variant }) },
    leadingIconContainer: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
    trailingIconContainer: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
    linkText: {
      maxWidth: '50%',
      paddingVertical: 'components.bannerMessage.spacing.linkHolder.paddingVertical',
      paddingHorizontal: 'components.bannerMessage.spacing.linkHolder.paddingHorizontal',
    },
  });
