import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: { marginHorizontal: 'global.spacing.sm2', marginBottom: 'global.spacing.sm2' },
  row: { flexDirection: 'row', gap: 'global.spacing.sm2' },
  image: {
    width: '40%',
    alignSelf: 'flex-start',
    aspectRatio: 1,
    borderRadius: 'global.borderRadius.lg',
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'alias.color.neutral.background.light',
  },
  picture: { width: '100%', height: '100%' },
  content: {
    flex: 1,
    gap: 'global.spacing.xs',
    paddingVertical: 'global.spacing.xs',
    paddingRight: 'global.spacing.xs',
  },
  tag: { flexDirection: 'row', marginTop: 'global.spacing.xs' },
  bookmark: { position: 'absolute', top: 0, left: 0 },
});
