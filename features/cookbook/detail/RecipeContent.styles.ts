import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  hero: {
    width: '100%',
    aspectRatio: 16 / 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'alias.color.elevation.level2',
  },
  picture: { width: '100%', height: '100%' },
  placeholder: { width: 120, height: 120 },
  body: { padding: 'global.spacing.sm2', gap: 'global.spacing.sm1', alignItems: 'flex-start' },
  sections: { paddingHorizontal: 'global.spacing.xs', paddingBottom: 'global.spacing.md1' },
  row: { flexDirection: 'row', gap: 'global.spacing.sm2' },
  ingredient: { alignItems: 'center', marginBottom: 'global.spacing.sm2' },
  ingredientImage: {
    width: 44,
    height: 44,
    borderRadius: 'global.borderRadius.circle',
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'alias.color.elevation.level2',
  },
  step: { marginBottom: 'global.spacing.md1' },
  stepNumber: {
    flexShrink: 0,
    borderRadius: 'global.borderRadius.circle',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'alias.color.neutral.foreground.default',
  },
  stepNumberText: { color: 'alias.color.action.foreground.primary.default' },
  text: { flex: 1 },
});
