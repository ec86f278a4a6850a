import { accessibilityScale } from '../../accessibility/accessibilityScale';
import { createStylesConfigFor } from '../../theme/stylesConfig';

export type CalendarIconVariant = 'brandActive' | 'neutralActive' | 'pastDeliveries' | 'shifts' | 'skipped';

export const stylesConfig = ({ variant }: { variant: CalendarIconVariant }) =>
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
      gap: (theme) => accessibilityScale(theme.global.spacing.sm2),
    },
    text: { color: `components.calendarIcon.color.${variant}.foreground` },
    text_day: { position: 'absolute' },
    text_disabled: { color: 'components.calendarIcon.color.disabled.foreground' },
  });
