import { ScreenState } from '@app/screen-state/ScreenState';
import { Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { Customization } from '../product-details/customization/Customization';
import { useErrorTexts } from '../product-details/sections/ErrorView';
import { stylesConfig } from './DrawerContent.styles';
import { Item } from './Item';
import type { CustomizationDrawerInfo } from './useCustomizationDrawerInfo';
import { useDrawerTracking } from './useDrawerTracking';

/**
 * Reports that the drawer's content was shown and, later, closed. Both events name the product that was opened first.
 */
const TrackCustomizationDrawerAnalyticsWrapper = ({ children }: PropsWithChildren) => {
  const { trackCustomizationDrawerOpen, trackCustomizationDrawerClose } = useDrawerTracking();
  const trackOpen = useEffectEvent(() => {
    trackCustomizationDrawerOpen();
    return trackCustomizationDrawerClose;
  });
  useEffect(() => trackOpen(), []);
  return children;
};

interface Props {
  info: CustomizationDrawerInfo;
  showServingSize: boolean;
  loadingHeight: number;
}

export const DrawerContent = ({ info, showServingSize, loadingHeight }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const { title, message, action } = useErrorTexts();
  const { state, productDetails, retry } = info;

  if (state === 'loading') return <ScreenState isLoading style={{ height: loadingHeight }} />;
  if (!productDetails)
    return <ScreenState title={title} message={message} action={{ label: action, onPress: () => retry() }} />;
  return (
    <TrackCustomizationDrawerAnalyticsWrapper>
      <View style={styles.column}>
        <Text type="headline-md">{translateRaw('store.customizationAndPairingModal.title')}</Text>
        <Item item={productDetails} />
        <Customization
          selectedCustomization={info.selectedCustomization}
          setSelectedCustomization={info.setSelectedCustomization}
          selectedPairing={info.selectedPairing}
          setSelectedPairing={info.setSelectedPairing}
          showSustainability={false}
          showServingSize={showServingSize}
        />
      </View>
    </TrackCustomizationDrawerAnalyticsWrapper>
  );
};
