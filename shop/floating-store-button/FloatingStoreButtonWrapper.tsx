import { ErrorBoundary } from '@app/error-boundary/ErrorBoundary';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingStoreButton, type FloatingStoreButtonProps } from './FloatingStoreButton';

interface Props extends FloatingStoreButtonProps {
  hideButton?: boolean;
}

/** A screen's content with the store's call to action at its bottom. */
export const FloatingStoreButtonWrapper = ({ hideButton = false, children, ...button }: PropsWithChildren<Props>) => (
  <View style={styles.fill}>
    <View style={styles.fill}>{children}</View>
    {!hideButton && (
      <ErrorBoundary scope={{ moduleName: 'FloatingStoreButton' }}>
        <FloatingStoreButton {...button} />
      </ErrorBoundary>
    )}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
