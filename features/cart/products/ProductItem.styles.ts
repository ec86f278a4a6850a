import { createStylesConfig } from '@libs/design-system';

/** Width and height of the picture on the screen. */
export const THUMBNAIL_SIZE = 72;

export const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', gap: 'global.spacing.sm2', marginVertical: 'global.spacing.xxs' },
  row_pressed: { opacity: 'alias.opacity.disabled' },
  picture: { gap: 'global.spacing.xxs', width: THUMBNAIL_SIZE },
  thumbnail: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, borderRadius: 'global.borderRadius.md' },
  servings: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.xxs',
    marginTop: 'global.spacing.xxs',
  },
  servingsIcon: { maxWidth: 16, maxHeight: 16 },
  servingsText: { flex: 1, color: 'alias.color.neutral.foreground.dark' },
  details: { flex: 1, gap: 'global.spacing.xxs' },
  head: { flexDirection: 'row', gap: 'global.spacing.xs' },
  head_largeText: { flexWrap: 'wrap', rowGap: 'global.spacing.none' },
  name: { flex: 1 },
  name_largeText: { flexBasis: 'auto' },
  stepper: { alignSelf: 'flex-start', marginTop: 'global.spacing.xs' },
  description: { flexDirection: 'row', justifyContent: 'space-between', gap: 'global.spacing.xs' },
  lines: { flexShrink: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xxs' },
  lineText: { flexShrink: 1, color: 'global.color.gray.600' },
  subRow: { flexDirection: 'row', gap: 'global.spacing.xxs', paddingStart: 'global.spacing.sm1' },
});
