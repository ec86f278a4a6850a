import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  /** At most so high that a long text in large letters leaves room for the products. */
  header: { flexGrow: 0, flexShrink: 0, maxHeight: '65%' },
  loader: { marginBottom: 'global.spacing.sm2' },
  loaderTexts: {
    alignItems: 'center',
    paddingHorizontal: 'global.spacing.sm2',
    paddingBottom: 'global.spacing.sm2',
    paddingTop: 'global.spacing.md2',
  },
  loaderDescription: { width: '100%', marginTop: 'global.spacing.sm1', gap: 'global.spacing.xs' },
});
