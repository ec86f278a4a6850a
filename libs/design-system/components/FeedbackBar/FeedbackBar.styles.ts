import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { MessageVariant } from '../InlineMessage/InlineMessage.styles';

export const stylesConfig = ({ variant }: { variant: MessageVariant }) =>
  createStylesConfigFor()({
    container: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 'components.feedbackBar.spacing.paddingHorizontal',
      paddingVertical: 'components.feedbackBar.spacing.paddingVertical',
      backgroundColor: `components.feedbackBar.color.${variant}.background`,
      borderRadius: 'components.feedbackBar.borderRadius.default',
      gap: 'components.feedbackBar.spacing.gapLg',
      shadowColor: 'components.feedbackBar.shadow.default.shadowColor',
      shadowOffset: {
        width: 'components.feedbackBar.shadow.default.shadowOffset.width',
        height: 'components.feedbackBar.shadow.default.shadowOffset.height',
      },
      shadowOpacity: 'components.feedbackBar.shadow.default.shadowOpacity',
      shadowRadius: 'components.feedbackBar.shadow.default.shadowRadius',
      elevation: 'components.feedbackBar.shadow.default.elevation',
    },
    // Centred, it would be as narrow as its close button: the text takes only what is left.
    layoutContainer: { flexDirection: 'row', alignSelf: 'stretch', gap: 'components.feedbackBar.spacing.gapSm' },
    contentContainer: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-start',
      gap: 'components.feedbackBar.spacing.gapSm',
    },
    text: { flex: 1 },
    button: { alignSelf: 'center' },
    closeButtonContainer: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  });
