import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  frame: {
    width: '100%',
    borderTopLeftRadius: 'global.borderRadius.xl',
    borderTopRightRadius: 'global.borderRadius.xl',
    backgroundColor: 'global.color.white',
    shadowColor: 'global.shadow.lg.shadowColor',
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 'global.shadow.lg.shadowOpacity',
    shadowRadius: 'global.shadow.lg.shadowRadius',
    elevation: 'global.shadow.lg.elevation',
  },
  content: { padding: 'global.spacing.sm2', gap: 'global.spacing.sm1' },
  addRow: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.sm2' },
  price: { flex: 1 },
  addButton: { minWidth: 150, marginLeft: 'auto' },
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 'global.spacing.xxs',
    borderRadius: 'alias.borderRadius.button',
    backgroundColor: 'alias.color.button.background.primary.default',
  },
  quantity: { flex: 1, alignItems: 'center' },
  quantityText: { textAlign: 'center', color: 'alias.color.button.foreground.primary.default' },
});
