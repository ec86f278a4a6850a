import { createStylesConfigFor } from '../../theme/stylesConfig';

export type MessageVariant = 'positive' | 'negative' | 'info' | 'neutral' | 'reward' | 'warning' | 'benefits';

export const stylesConfig = ({ variant }: { variant: MessageVariant }) =>
  createStylesConfigFor()({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 'components.inlineMessage.spacing.paddingHorizontal',
      paddingVertical: 'components.inlineMessage.spacing.paddingVertical',
      backgroundColor: `components.inlineMessage.color.${variant}.background`,
      borderRadius: 'components.inlineMessage.borderRadius.default',
      gap: 'components.inlineMessage.spacing.gap',
    },
    contentContainer: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-start',
      minHeight: 32,
      paddingVertical: 'components.inlineMessage.spacing.paddingVertical',
      gap: 'components.inlineMessage.spacing.assetGap',
    },
    text: { flex: 1 },
    closeButtonContainer: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  });
