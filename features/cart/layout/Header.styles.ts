import { createStylesConfig } from '@libs/design-system';

const BUTTON_SIZE = 48;

export const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.xxs',
    padding: 'global.spacing.xxs',
    backgroundColor: 'alias.color.elevation.base',
  },
  title: { flex: 1, alignItems: 'center' },
  cutOffDate: { textAlign: 'center' },
  balance: { width: BUTTON_SIZE, height: BUTTON_SIZE },
});
