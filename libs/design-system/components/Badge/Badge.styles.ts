/*
 * Turns a badge's variant and measured layout into styles: a common base, an optional stroke and
 * one entry for each shape, of which the badge picks one.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { BadgeLayout } from './useBadgeLayout';

export type BadgeVariant = 'positive' | 'negative' | 'warning' | 'info' | 'neutral' | 'reward' | 'accent';

/**
 * The sizes arrive as finished numbers, with font scale and stroke already counted in.
 */
interface Props extends BadgeLayout {
  variant: BadgeVariant;
}

/**
 * The variant only picks the background, "info" giving `components.badge.color.info.background`;
 * the foreground is the same for all. Shape entries must come after `badge` in a style list,
 * because `badge_multiCharacter` replaces its padding. That shape fixes the height and lets the
 * width follow the text up to `maxTextWidth`.
 */
export const stylesConfig = ({ variant, dot, singleIcon, textHeight, maxTextWidth }: Props) =>
  createStylesConfigFor()({
    badge: {
      alignSelf: 'baseline',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 'components.badge.borderRadius.default',
      backgroundColor: `components.badge.color.${variant}.background`,
      paddingHorizontal: 'components.badge.spacing.singleCharacter.paddingHorizontal',
      paddingVertical: 'components.badge.spacing.singleCharacter.paddingVertical',
      gap: 'components.badge.spacing.gap',
    },
    badge_stroked: {
      borderColor: 'components.badge.color.border',
      borderWidth: 'components.badge.borderWidth.default',
    },
    badge_dot: { width: dot, height: dot },
    badge_singleCharacter: { width: textHeight, height: textHeight },
    badge_singleIcon: { width: singleIcon, height: singleIcon },
    badge_multiCharacter: {
      paddingHorizontal: 'components.badge.spacing.multiCharacter.paddingHorizontal',
      paddingVertical: 'components.badge.spacing.multiCharacter.paddingVertical',
      width: undefined,
      height: textHeight,
      maxWidth: maxTextWidth,
    },
    text: { color: 'components.badge.color.foreground', flexShrink: 1 },
  });
