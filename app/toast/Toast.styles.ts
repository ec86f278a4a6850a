/*
 * Gives a toast its look by variant: a table holds the icon and its colour, and a function builds
 * the layout with the tinted body. The component that draws the toast reads both, and prefers an
 * icon name or colour that the toast itself brings.
 */
import { type ColorToken, createStylesConfig, type IconName } from '@libs/design-system';
import type { ToastVariant } from './toastStore';

/**
 * The colour tokens use other words than the variants: `success` becomes `positive`, so its body
 * gets `alias.color.positive.background.light`. A new variant needs an entry here as well as in
 * the icon table.
 */
const tones = { success: 'positive', error: 'negative', info: 'info', warning: 'warning' } as const;

export const TOAST_ICON_CONFIG: Record<ToastVariant, { icon: IconName; color: ColorToken }> = {
  success: { icon: 'CircleCheckmarkOutline24', color: 'alias.color.positive.background.default' },
  error: { icon: 'CircleMinusOutline24', color: 'alias.color.negative.background.default' },
  info: { icon: 'CircleInfoOutline24', color: 'alias.color.info.background.default' },
  warning: { icon: 'CircleMinusOutline24', color: 'alias.color.warning.background.default' },
};

/**
 * The `bottom` here holds only until a placement above an anchor overrides it with `auto`.
 */
export const stylesConfig = ({ variant }: { variant: ToastVariant }) =>
  createStylesConfig({
    container: {
      position: 'absolute',
      bottom: 'global.spacing.xl2',
      left: 'global.spacing.sm1',
      right: 'global.spacing.sm1',
    },
    body: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 'global.spacing.sm1',
      padding: 'global.spacing.sm2',
      borderRadius: 'global.borderRadius.md',
      backgroundColor: `alias.color.${tones[variant]}.background.light`,
    },
    texts: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 'global.spacing.xs',
    },
    message: { flexShrink: 1 },
  });
