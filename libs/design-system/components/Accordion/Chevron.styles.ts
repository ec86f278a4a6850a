/*
 * Builds the style of the round box behind the chevron, 32 in size or 24 when nested. The filled
 * variant adds a background and the outlined one a border.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

export type ChevronVariant = 'default' | 'filled' | 'outlined';

interface Props {
  chevronVariant: ChevronVariant;
  nested: boolean;
}

/**
 * Spreading `false` adds nothing, so the default variant gets neither.
 */
export const stylesConfig = ({ chevronVariant, nested }: Props) =>
  createStylesConfigFor()({
    chevronContainer: {
      width: nested ? 24 : 32,
      height: nested ? 24 : 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 'global.borderRadius.circle',
      ...(chevronVariant === 'filled' && { backgroundColor: 'components.accordion.color.icon.background.default' }),
      ...(chevronVariant === 'outlined' && {
        borderColor: 'components.accordion.color.icon.border.default',
        borderWidth: 'components.accordion.borderWidth.icon.outlined',
      }),
    },
  });
