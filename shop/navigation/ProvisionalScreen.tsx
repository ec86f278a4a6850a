import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import type { PropsWithChildren } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BackBar } from './BackBar';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
});

/** For what stands in place of a whole screen while it loads and after it failed: the customer can leave it. */
export const ProvisionalScreen = ({ children }: PropsWithChildren) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <BackBar />
      {children}
    </SafeAreaView>
  );
};
