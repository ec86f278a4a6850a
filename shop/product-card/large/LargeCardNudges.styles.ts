import { createStylesConfig } from '@libs/design-system';
import { Z_INDEXES } from '../CardFrame';

const PAIRED_PICTURE = {
  borderWidth: 'global.borderWidth.xs',
  borderColor: 'alias.color.neutral.background.default',
} as const;

export const stylesConfig = createStylesConfig({
  group: {
    position: 'absolute',
    zIndex: Z_INDEXES.nudge,
    top: 'global.spacing.xs',
    left: 'global.spacing.xs',
    right: 'global.spacing.xs',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: 'global.spacing.xs',
  },
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.xxs',
    paddingHorizontal: 'global.spacing.xs',
    paddingVertical: 'global.spacing.xxs',
    backgroundColor: 'alias.color.neutral.background.default',
    borderRadius: 'global.borderRadius.lg',
    borderWidth: 'global.borderWidth.sm',
    borderColor: 'alias.color.neutral.background.default',
  },
  pill_highlighted: { borderColor: 'alias.color.neutral.background.darkest' },
  text: { flexShrink: 1, color: 'alias.color.neutral.background.darkest' },
  pictures: { flexDirection: 'row' },
  picture: { ...PAIRED_PICTURE, borderRadius: 'global.borderRadius.circle' },
  // Over the edge of the one before.
  picture_next: {
    ...PAIRED_PICTURE,
    borderRadius: 'global.borderRadius.circle',
    marginLeft: ({ global }) => -global.spacing.xs,
  },
});
