import { createStylesConfigFor } from '../../theme/stylesConfig';

export const stylesConfig = ({ variant }: { variant: 'light' | 'dark' }) =>
  createStylesConfigFor()({
    triggerContainer: { alignSelf: 'baseline' },
    contentContainer: {
      borderRadius: 'components.tooltip.borderRadius.default',
      backgroundColor: `components.tooltip.color.${variant}.background`,
      paddingHorizontal: 'components.tooltip.spacing.paddingHorizontal',
      paddingVertical: 'components.tooltip.spacing.paddingVertical',
      maxWidth: 255,
      alignItems: 'center',
      justifyContent: 'center',
    },
    text: { color: `components.tooltip.color.${variant}.foreground` },
  });
