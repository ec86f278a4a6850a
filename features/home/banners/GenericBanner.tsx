import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({
  card: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'global.color.white',
    borderRadius: 'global.borderRadius.md',
  },
});

export const GenericBanner = ({ children }: PropsWithChildren) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.card}>
      <Text>{children}</Text>
    </View>
  );
};
