import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 'global.spacing.sm2' },
  image: { borderRadius: 'global.borderRadius.sm' },
  column: { flex: 1, gap: 'global.spacing.xs' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center' },
  quantity: {
    minWidth: 40,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 'global.borderWidth.xs',
    borderColor: 'global.color.black',
    borderRadius: 'global.borderRadius.sm',
  },
});
