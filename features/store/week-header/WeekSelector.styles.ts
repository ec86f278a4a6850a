import { createStylesConfig } from '@libs/design-system';

export const WEEK_SELECTOR_WIDTH = 120;
/** Added to a week's width when the list scrolls from one week to the next. */
export const WEEK_SELECTOR_MARGIN = 16;
export const PAST_DELIVERIES_BUTTON_WIDTH = 100;

export const weekSelectorStylesConfig = createStylesConfig({
  container: { flexGrow: 0, width: '100%', minHeight: 60, backgroundColor: 'alias.color.brand.background.default' },
  // Stretched, the button for past orders is as high as the weeks beside it, at any font size.
  content: { alignItems: 'stretch', paddingHorizontal: 'global.spacing.sm2', paddingVertical: 'global.spacing.xs' },
  pastDeliveries: {
    justifyContent: 'center',
    paddingRight: 'global.spacing.sm2',
  },
  pastDeliveries_text: { color: 'alias.color.neutral.foreground.inverse', textAlign: 'center' },
  week: {
    minWidth: WEEK_SELECTOR_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 'global.spacing.xs',
    paddingHorizontal: 'global.spacing.xs',
    paddingVertical: 'global.spacing.xxs',
    borderRadius: 'alias.borderRadius.weekSelector',
    borderWidth: 'global.borderWidth.xs',
    borderColor: 'alias.color.brand.border.subtle',
  },
  week_selected: {
    borderWidth: 'global.borderWidth.none',
    // The other weeks have a border of 1: all are equally high.
    paddingVertical: 5,
    backgroundColor: 'alias.color.accent.weekSelector.background.selected',
  },
  text: { color: 'alias.color.neutral.foreground.inverse' },
  text_selected: { color: 'alias.color.neutral.foreground.default' },
  date: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xxs' },
});
