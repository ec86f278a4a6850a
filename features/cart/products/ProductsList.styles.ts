import { createStylesConfig } from '@libs/design-system';
import { THUMBNAIL_SIZE } from './ProductItem.styles';

export const stylesConfig = createStylesConfig({
  list: { gap: 'global.spacing.sm2' },
  emptyBox: { alignItems: 'center', paddingBottom: 'global.spacing.md1' },
  emptyBoxImage: { width: 140, height: 140 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.sm2' },
  action_pressed: { opacity: 'alias.opacity.disabled' },
  actionText: { flex: 1 },
  placeholderIcon: {
    width: THUMBNAIL_SIZE,
    height: THUMBNAIL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 'global.borderRadius.md',
    backgroundColor: 'alias.color.negative.background.light',
  },
  nudge: {
    minHeight: 64,
    paddingHorizontal: 'global.spacing.sm1',
    paddingVertical: 'global.spacing.sm2',
    borderRadius: 'global.borderRadius.md',
    backgroundColor: 'alias.color.messages.background.info.subtle',
  },
  nutrition: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 'global.spacing.xs' },
  nutritionItem: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xxs' },
  nutritionText: { color: 'alias.color.elevation.foreground.subtle' },
});
