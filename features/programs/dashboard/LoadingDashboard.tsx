/*
 * Shows a large spinner in the middle of the free space; without flex: 1 the view would be only as
 * high as the spinner.
 */
import { createStylesConfig, Spinner, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { SPINNER_TEST_ID } from '../constants';

const stylesConfig = createStylesConfig({ center: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

export const LoadingDashboard = () => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.center}>
      <Spinner size="lg" testID={SPINNER_TEST_ID} />
    </View>
  );
};
