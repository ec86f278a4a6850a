/*
 * Builds the layout of the date tile and its colours, which are looked up under the variant's
 * name. The dashed outline of past deliveries and the disabled look are separate layers over the
 * container. The day is positioned absolutely, so weekday and month alone make up the column and
 * the day is drawn in the gap between them.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

export type CalendarIconVariant = 'brandActive' | 'neutralActive' | 'pastDeliveries' | 'shifts' | 'skipped';

interface Props {
  variant: CalendarIconVariant;
  fontScale: number;
}

export const stylesConfig = ({ variant, fontScale }: Props) =>
  createStylesConfigFor()({
    wrapper: { flexDirection: 'row' },
    container: {
      paddingHorizontal: 'global.spacing.sm2',
      paddingVertical: 'global.spacing.xxs',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: `components.calendarIcon.color.${variant}.background`,
      borderRadius: 'components.calendarIcon.borderRadius.default',
      minWidth: 64,
      minHeight: 64,
    },
    container_isPastDeliveries: {
      borderWidth: 'components.calendarIcon.borderWidth.outline',
      borderColor: 'components.calendarIcon.color.pastDeliveries.border',
      borderStyle: 'dashed',
    },
    container_disabled: {
      backgroundColor: 'components.calendarIcon.color.disabled.background',
      borderWidth: 'components.calendarIcon.borderWidth.outline',
      borderColor: 'components.calendarIcon.color.disabled.border',
      borderStyle: 'dashed',
    },
    contentContainer: {
      alignItems: 'center',
      justifyContent: 'center',
      // The day adds no height of its own, so this gap must leave room for it and grow with the
      // text: at a font scale of 1.5 it is one and a half times the token. It takes a function
      // because a token path can't be multiplied.
      gap: (theme) => theme.global.spacing.sm2 * fontScale,
    },
    text: { color: `components.calendarIcon.color.${variant}.foreground` },
    text_day: { position: 'absolute' },
    text_disabled: { color: 'components.calendarIcon.color.disabled.foreground' },
  });
