import { createStylesConfigFor } from '../../theme/stylesConfig';

const PADDING = {
  sm: 'components.iconButtonToggled.spacing.paddingSm',
  md: 'components.iconButtonToggled.spacing.paddingMd',
  lg: 'components.iconButtonToggled.spacing.paddingLg',
} as const;

interface Props {
  size: keyof typeof PADDING;
  shape: 'circle' | 'square' | 'squareSm';
  active: boolean;
}

export const stylesConfig = ({ size, shape, active }: Props) => {
  const state = active ? 'selected' : 'default';
  return createStylesConfigFor()({
    container: { alignItems: 'center', justifyContent: 'center' },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: `components.iconButtonToggled.borderRadius.${shape}`,
      padding: PADDING[size],
      backgroundColor: `components.iconButtonToggled.color.${state}.background.default`,
    },
    button_pressed: { backgroundColor: `components.iconButtonToggled.color.${state}.background.pressed` },
    button_focused: {
      borderWidth: 'components.iconButtonToggled.borderWidth.focused',
      borderColor: `components.iconButtonToggled.color.${state}.border.focused`,
      ...(active && { backgroundColor: 'components.iconButtonToggled.color.selected.background.default' }),
    },
    button_disabled: { backgroundColor: `components.iconButtonToggled.color.${state}.background.disabled` },
  });
};
