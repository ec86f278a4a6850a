import { useScreenName } from '@app/navigation/useScreenName';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { BackButton } from './BackButton';
import { StoreStackRoutes } from './storeStackRoutes';
import { useStoreNavigation } from './useStoreNavigation';

const stylesConfig = createStylesConfig({ bar: { alignItems: 'flex-start', padding: 'global.spacing.xs' } });

/** The way out of a screen that has no header, or none yet. A storefront that the host opened has no screen below it. */
export const BackBar = () => {
  const styles = useVantileStyles(stylesConfig);
  const { canGoBack } = useStoreNavigation();
  const isStorefront = useScreenName() === StoreStackRoutes.Storefront;
  if (isStorefront && !canGoBack()) return null;

  return (
    <View style={styles.bar}>
      <BackButton />
    </View>
  );
};
