import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const stylesConfig = createStylesConfig({
  card: {
    marginHorizontal: 'global.spacing.sm2',
    marginBottom: 'global.spacing.sm2',
    padding: 'global.spacing.xs',
    borderRadius: 'global.borderRadius.lg',
    backgroundColor: 'alias.color.elevation.background.level1.default',
  },
});

/** A group of rows on a card of its own. */
export const Section = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => {
  const styles = useVantileStyles(stylesConfig);
  return <View style={[style, styles.card]}>{children}</View>;
};
