import { useScreenName } from '@app/navigation/useScreenName';
import { createStylesConfig, IconButton, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { StoreStackRoutes } from './storeStackRoutes';
import { useGoBack } from './useGoBack';
import { useStoreNavigation } from './useStoreNavigation';

const stylesConfig = createStylesConfig({ bar: { alignItems: 'flex-start', padding: 'global.spacing.xs' } });

/** Leads out of a screen that has no header, or not yet. Nothing lies below a storefront that the host opened. */
export const BackBar = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('common');
  const { canGoBack } = useStoreNavigation();
  const isStorefront = useScreenName() === StoreStackRoutes.Storefront;
  const goBack = useGoBack();
  if (isStorefront && !canGoBack()) return null;

  return (
    <View style={styles.bar}>
      <IconButton
        icon="ChevronLeftOutline24"
        altText=""
        variant="tertiary"
        size="sm"
        accessibilityLabel={translateRaw('common.back', undefined, 'Go back')}
        onPress={() => goBack()}
        testID="back-button"
      />
    </View>
  );
};
