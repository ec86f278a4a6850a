import { ErrorBoundary } from '@app/error-boundary/ErrorBoundary';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingStoreButton } from './FloatingStoreButton';
import type { FloatingStoreButtonScreen } from './screenConfigurations';

interface Props {
  screen: FloatingStoreButtonScreen;
  hideButton?: boolean;
}

/** A screen's content with the store's call to action at its bottom. */
export const FloatingStoreButtonWrapper = ({ screen, hideButton = false, children }: PropsWithChildren<Props>) => (
  <View style={styles.fill}>
    <View style={styles.fill}>{children}</View>
    {!hideButton && (
      <ErrorBoundary scope={{ moduleName: 'FloatingStoreButton' }}>
        <FloatingStoreButton screen={screen} />
      </ErrorBoundary>
    )}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
