import { type PropsWithChildren, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { bringToFront, RootContext } from './useIsActing';

/** The view around everything in a root, which also notices where the customer is. */
export const ActingRoot = ({ children }: PropsWithChildren) => {
  const [root] = useState(() => ({}));
  return (
    <SafeAreaProvider onTouchStart={() => bringToFront(root)}>
      <RootContext value={root}>{children}</RootContext>
    </SafeAreaProvider>
  );
};
