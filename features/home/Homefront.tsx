import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { useFontScale, useVantileStyles } from '@libs/design-system';
import { DynamicScreen } from '@shop/screen-configuration/DynamicScreen';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BannerCarousel } from './BannerCarousel';
import { DEFAULT_FIXED_SECTION_PADDING, getFixedSectionHeight } from './fixedSection';
import { Header } from './Header';
import { stylesConfig } from './Homefront.styles';
import { useElevationModifier } from './useElevationModifier';

/** The server keeps the home's configuration under one week, whatever the date. */
const CONFIGURATION_WEEK = '2025-W50';

/** The home of customers who cook: banners, and over them a sheet with what the server wants to show. */
export const Homefront = () => {
  const styles = useVantileStyles(stylesConfig);
  const height = getFixedSectionHeight(useWindowDimensions().height, useFontScale());
  const { elevation, ...scrolling } = useElevationModifier();

  return (
    <DefaultScreenProvider moduleType="screen" moduleName="homefront" squad="delivery-satisfaction">
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
        <View style={styles.container}>
          <View style={[styles.fixedSection, { height, zIndex: elevation }]}>
            <Header />
            <BannerCarousel />
          </View>
          <ScrollView {...scrolling} showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrollContent}>
            <SafeAreaView
              edges={['bottom']}
              style={[styles.sheet, { marginTop: height + DEFAULT_FIXED_SECTION_PADDING }]}
            >
              <DynamicScreen screenName="home" week={CONFIGURATION_WEEK} />
            </SafeAreaView>
          </ScrollView>
        </View>
      </SafeAreaView>
    </DefaultScreenProvider>
  );
};
