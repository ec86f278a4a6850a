/*
 * Styles the dropdown's floating panel, which starts out transparent and gets its full opacity
 * from a second style once it has been measured.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

/**
 * The panel is laid out even at an opacity of 0, so it can be measured unseen. Its `maxHeight`
 * leaves longer lists to scroll.
 */
export const stylesConfig = createStylesConfig({
  dropdown: {
    position: 'absolute',
    alignSelf: 'center',
    opacity: 'global.opacity.0',
    zIndex: 1,
    borderRadius: 'components.dropdown.borderRadius.menu',
    backgroundColor: 'components.dropdown.color.menu.background.default',
    shadowColor: 'components.dropdown.shadow.select.default.shadowColor',
    shadowOffset: {
      width: 'components.dropdown.shadow.select.default.shadowOffset.width',
      height: 'components.dropdown.shadow.select.default.shadowOffset.height',
    },
    shadowOpacity: 'components.dropdown.shadow.select.default.shadowOpacity',
    shadowRadius: 'components.dropdown.shadow.select.default.shadowRadius',
    elevation: 'components.dropdown.shadow.select.default.elevation',
    maxHeight: 255,
  },
  dropdown_measured: { opacity: 'global.opacity.100' },
});
