import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  accordion: { overflow: 'hidden' },
  // The rows slide in and out beneath the header.
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 'global.spacing.xs',
    zIndex: 1,
    backgroundColor: 'alias.color.elevation.base',
  },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 'global.spacing.xxs' },
  titleText: { flexShrink: 1 },
  reduced: { color: 'alias.color.negative.foreground.default' },
  content: { overflow: 'hidden' },
  benefit: { flexDirection: 'row', gap: 'global.spacing.xxs', paddingStart: 'global.spacing.md2' },
  benefitText: { flexShrink: 1 },
  milestone: { marginBottom: 'global.spacing.md1' },
  milestoneRow: { flexDirection: 'row', alignItems: 'center' },
  milestoneText: { flex: 1, marginHorizontal: 'global.spacing.xs' },
});
