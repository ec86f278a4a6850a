import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  largeTexts: { minHeight: 112 },
  largeFoot: { minHeight: 96, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  smallTexts: { flex: 1, alignSelf: 'stretch', gap: 'global.spacing.xxs', paddingLeft: 'global.spacing.sm1' },
  smallFoot: { flexGrow: 1, alignItems: 'flex-start', justifyContent: 'flex-end' },
});
