import { StyleSheet, Text, View } from 'react-native';

export const appDescriptor = { name: 'SharedMobileModulesShell', displayName: 'SharedMobileModulesShell' };

/** The host mounts features by their own names; this root only shows that the layer is there, without any provider. */
export const App = () => (
  <View style={styles.container}>
    <ReactNativeView />
  </View>
);

const ReactNativeView = () => <Text>{appDescriptor.displayName}</Text>;

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
