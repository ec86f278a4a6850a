import { createStylesConfig, Spinner, Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'global.color.white',
  },
});

const LOADING_MESSAGES = { initializing: 'Initializing app...' };

export const LoadingView = () => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.container}>
      <Spinner />
      <Text>{LOADING_MESSAGES.initializing}</Text>
    </View>
  );
};
