import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  // In line with the accordion above it.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    padding: 'components.accordion.spacing.header.padding',
    gap: 'components.accordion.spacing.header.gap',
  },
  label: { flex: 1 },
  chevron: { marginHorizontal: 'global.spacing.xs' },
});
