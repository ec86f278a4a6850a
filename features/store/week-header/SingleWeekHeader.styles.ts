import { createStylesConfig } from '@libs/design-system';

const BACK_BUTTON_SIZE = 40;

export const singleWeekHeaderStylesConfig = createStylesConfig({
  container: {
    width: '100%',
    minHeight: 60,
    justifyContent: 'center',
    backgroundColor: 'alias.color.brand.background.default',
  },
  backButton: {
    position: 'absolute',
    zIndex: 1,
    left: 'global.spacing.xs',
    width: BACK_BUTTON_SIZE,
    height: BACK_BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  backButton_disabled: { opacity: 'global.opacity.50' },
  week: { alignItems: 'center', marginHorizontal: BACK_BUTTON_SIZE, paddingVertical: 'global.spacing.xs' },
  date: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xxs' },
  text: { color: 'alias.color.neutral.foreground.inverse', textAlign: 'center' },
});
