import { createStylesConfig, Spinner, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'global.color.white',
  },
});

export const LoadingView = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  return (
    <View style={styles.container}>
      <Spinner />
      <Text>{translateRaw('common.initializing')}</Text>
    </View>
  );
};
