import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: { marginVertical: 'global.spacing.sm2' },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 'global.spacing.sm2',
    marginHorizontal: 'global.spacing.sm2',
  },
  title: { flexShrink: 1 },
  carouselContentContainer: { paddingHorizontal: 'global.spacing.sm2', gap: 'global.spacing.sm2' },
  benefitCard: { marginVertical: 'global.spacing.sm1' },
  benefitIconContainer: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  swapBenefitsCard: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 'global.spacing.xs',
    marginVertical: 'global.spacing.sm1',
    paddingHorizontal: 'global.spacing.sm2',
    borderRadius: 'alias.borderRadius.card',
    backgroundColor: 'alias.color.elevation.level1',
  },
  swapText: { flexShrink: 1 },
});
