/*
 * Lays out the home as a fixed section at the top and a sheet with rounded upper corners. The
 * fixed section is absolute and takes no room, so the scrolling content has to leave space for it.
 * `flexGrow` lets a short sheet fill the height that remains.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  screen: { flex: 1, flexDirection: 'column', backgroundColor: 'alias.color.brand.foreground.default' },
  container: { flex: 1 },
  fixedSection: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 'global.spacing.md1',
    paddingHorizontal: 'global.spacing.md1',
    paddingVertical: 'global.spacing.md2',
  },
  scrollContent: { flexGrow: 1 },
  sheet: {
    flexGrow: 1,
    paddingHorizontal: 'global.spacing.md1',
    paddingVertical: 'global.spacing.md2',
    borderTopLeftRadius: 'global.borderRadius.xl',
    borderTopRightRadius: 'global.borderRadius.xl',
    backgroundColor: 'alias.color.pageBackground.default',
  },
});
