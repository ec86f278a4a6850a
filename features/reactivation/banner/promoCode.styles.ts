import { createStylesConfig } from '@libs/design-system';

/** What every offer of a promo code looks like. */
export const stylesConfig = createStylesConfig({
  compactRow: { flexDirection: 'row', marginTop: 'global.spacing.xs' },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.xs',
    borderRadius: 'alias.borderRadius.card',
    backgroundColor: 'global.color.korvaneCyan.100',
  },
  compact: { flexShrink: 1, paddingHorizontal: 'global.spacing.sm2', paddingVertical: 'global.spacing.xs' },
  card: { padding: 'global.spacing.sm2' },
  texts: { flex: 1 },
  text: { flexShrink: 1, color: 'global.color.korvaneCyan.800' },
});
