import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  baseStyle: {
    color: 'alias.color.neutral.foreground.default',
    fontFamily: 'global.fontFamily.bodyRegular',
    fontSize: 'global.fontSize.body.bodyM',
    lineHeight: 'global.lineHeight.md2',
  },
  bold: { fontFamily: 'global.fontFamily.bodyBold' },
});
