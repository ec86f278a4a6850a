import { createStylesConfig } from '@libs/design-system';

const ERROR_MESSAGE_HEIGHT = 64;

export const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.sm2' },
  table: { gap: 'global.spacing.xxs' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 'global.spacing.xs' },
  row_largeText: { flexWrap: 'wrap', rowGap: 'global.spacing.none' },
  row_apart: { marginTop: 'global.spacing.xs' },
  label: { flexShrink: 1 },
  amounts: { flexDirection: 'row', alignItems: 'center', marginStart: 'auto', gap: 'global.spacing.xxs' },
  reduced: { color: 'alias.color.negative.foreground.default' },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.xs',
    minHeight: ERROR_MESSAGE_HEIGHT,
    padding: 'global.spacing.xs',
    borderRadius: 'global.borderRadius.md',
    backgroundColor: 'alias.color.negative.background.lightest',
  },
  errorText: { flex: 1 },
  loading: { alignItems: 'center', justifyContent: 'center', padding: 'global.spacing.xs' },
  disclaimer: { marginTop: 'global.spacing.xs', paddingHorizontal: 'global.spacing.xxs' },
});
