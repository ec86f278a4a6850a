import { Spinner, Text, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { stylesConfig } from './LoadingView.styles';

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
