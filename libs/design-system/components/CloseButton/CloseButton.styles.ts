import { createStylesConfigFor } from '../../theme/stylesConfig';

export const stylesConfig = ({ placement }: { placement: 'standAlone' | 'overAssets' }) =>
  createStylesConfigFor()({
    touchArea: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
    button: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 'components.closeButton.borderRadius.default',
      backgroundColor: `components.closeButton.color.${placement}.background.default`,
    },
    button_pressed: { backgroundColor: `components.closeButton.color.${placement}.background.pressed` },
    button_disabled: { backgroundColor: `components.closeButton.color.${placement}.background.disabled` },
  });
