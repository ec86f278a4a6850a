import { withWidgetEntryProvider } from '@app/providers/withEntryProvider';
import products from '@assets/sister-brand/products.webp';
import { settings } from '@bridge/settings';
import { createStylesConfig, Dialog, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Image, Linking } from 'react-native';
import { useShouldOpenKorvanePopUp } from './useShouldOpenKorvanePopUp';
import { useSubBrandImpression, useSubBrandTracking } from './useSubBrandTracking';

/** iOS drops what is opened while a dialog is closing. */
const CLOSING_TIME = 100;

const stylesConfig = createStylesConfig({ picture: { width: '100%', height: 200 } });

const openSite = async () => {
  try {
    await Linking.openURL(settings.sisterBrandWebsite);
    console.info('[KorvaneFormPopUp] Opened the website');
  } catch (error) {
    console.error('❌ Failed to open URL:', error);
  }
};

const PopUp = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('rte-korvaneform');
  const [isVisible, setIsVisible] = useShouldOpenKorvanePopUp();
  const { trackOpenKorvaneFormWebView } = useSubBrandTracking();
  useSubBrandImpression();

  const leave = () => {
    console.info('[KorvaneFormPopUp] The customer goes on to the website');
    setIsVisible(false);
    trackOpenKorvaneFormWebView('click');
    setTimeout(openSite, CLOSING_TIME);
  };

  return (
    <Dialog
      testID="korvane-form-popup"
      visible={isVisible}
      onDismiss={() => setIsVisible(false)}
      image={
        <Image
          source={products}
          style={styles.picture}
          resizeMode="cover"
          accessible
          accessibilityRole="image"
          accessibilityLabel={translateRaw('Korvane Form Products')}
          accessibilityIgnoresInvertColors
        />
      }
      title={translateRaw('subBrand.loginPopup.title')}
      description={translateRaw('subBrand.loginPopup.description')}
      buttons={[
        { title: translateRaw('subBrand.loginPopup.cta'), onPress: leave, testID: 'korvane-form-popup-cta-button' },
      ]}
    />
  );
};

/** The view that the host lays over its own screens, and opens when a customer of the sister brand signs in. */
export const KorvaneFormPopUp = withWidgetEntryProvider(PopUp);
