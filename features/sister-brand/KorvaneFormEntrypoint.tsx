import { openKorvaneFormWebView } from '@app/links/navigationHandlers';
import lifestyle from '@assets/sister-brand/lifestyle.webp';
import { settings } from '@bridge/settings';
import { Button, createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Image, ScrollView, View } from 'react-native';
import { useKorvaneProgramSubscription } from './useKorvaneProgramSubscription';
import { useSubBrandImpression, useSubBrandTracking } from './useSubBrandTracking';

const stylesConfig = createStylesConfig({
  picture: { width: '100%', height: 275 },
  block: { margin: 'global.spacing.md1', gap: 'global.spacing.sm2' },
  texts: { alignItems: 'center', gap: 'global.spacing.xs' },
  centered: { textAlign: 'center' },
});

interface Props {
  /** Brings back the first tab of the screen that shows this. */
  returnToKorvaneMeals: () => void;
}

/** The tab for supplements. The app doesn't sell them yet, so it leads to the sister brand's website. */
export const KorvaneFormEntrypoint = ({ returnToKorvaneMeals }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('rte-korvaneform');
  const { trackOpenKorvaneFormWebView, trackReturnToKorvaneMeals } = useSubBrandTracking();
  const hasProgramme = Boolean(useKorvaneProgramSubscription()?.length);
  useSubBrandImpression();

  const openSite = () => {
    trackOpenKorvaneFormWebView('click');
    openKorvaneFormWebView(settings.sisterBrandWebsite);
  };
  const goBack = () => {
    trackReturnToKorvaneMeals();
    returnToKorvaneMeals();
  };

  return (
    <ScrollView>
      <Image
        source={lifestyle}
        style={styles.picture}
        resizeMode="cover"
        accessible
        accessibilityRole="image"
        accessibilityLabel={translateRaw('Korvane Form Lifestyle, a woman pouring a green superfood drink')}
        accessibilityIgnoresInvertColors
      />
      <View style={styles.block}>
        <View style={styles.texts} testID="korvane-form-entrypoint-container">
          <Text type="body-lg-bold" accessibilityRole="header" style={styles.centered}>
            {translateRaw('subBrand.tab.title')}
          </Text>
          <Text type="body-sm-regular" style={styles.centered}>
            {translateRaw('subBrand.tab.description')}
          </Text>
        </View>
        <Button onPress={openSite} testID="continue-button">
          {translateRaw('subBrand.tab.cta')}
        </Button>
        <Button variant="tertiary" onPress={goBack} testID="return-to-korvane-meals-button">
          {hasProgramme
            ? translateRaw('korvaneform_entrypoint.back_to_korvane_form_cta')
            : translateRaw('subBrand.tab.returnCTA')}
        </Button>
      </View>
    </ScrollView>
  );
};
