import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  // The button wraps into a row of its own where the price beside it would be narrower than its longest word.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 'global.spacing.sm1',
    paddingHorizontal: 'global.spacing.sm2',
    paddingBottom: 'global.spacing.sm2',
  },
  price: { flex: 1 },
  addButton: { minWidth: 100 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 'global.spacing.xs',
    paddingVertical: 'global.spacing.xs',
    backgroundColor: 'alias.color.neutral.foreground.default',
    borderBottomLeftRadius: 'global.borderRadius.md',
    borderBottomRightRadius: 'global.borderRadius.md',
  },
  // Something stands below it.
  bar_square: {
    borderBottomLeftRadius: 'global.borderRadius.none',
    borderBottomRightRadius: 'global.borderRadius.none',
  },
  summary: { flexShrink: 1, alignItems: 'center' },
  text: { color: 'alias.color.brand.background.lightest', textAlign: 'center' },
});
