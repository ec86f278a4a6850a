import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import type { PropsWithChildren } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BackBar } from './BackBar';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
});

/** Holds what a screen shows while it loads and after it has failed, with a button that leads back. */
export const ProvisionalScreen = ({ children }: PropsWithChildren) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <BackBar />
      {children}
    </SafeAreaView>
  );
};
