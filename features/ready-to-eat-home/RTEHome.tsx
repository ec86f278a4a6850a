import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { AnalyticsWrapper } from '@shop/analytics/AnalyticsWrapper';
import { SCREEN_NAME } from '@shop/analytics/analyticsValues';
import type { HomeStackParamsList } from '@shop/navigation/HomeStackParamsList';
import type { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { KorvaneFormEntrypoint } from '../sister-brand/KorvaneFormEntrypoint';
import { TopBar } from '../sister-brand/TopBar';
import { useRTEHomeAnalytics } from './analytics/useRTEHomeAnalytics';
import { useRTEHomeRepository } from './data/useRTEHomeRepository';
import { HomeSkeletonLoader } from './HomeSkeletonLoader';
import { Meals } from './Meals';
import { ReactivationOffer } from './ReactivationOffer';
import { useDeliveryUpdatedListener } from './useDeliveryUpdatedListener';
import { useKorvaneFormExperience } from './useKorvaneFormExperience';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.neutral.background.default' },
});

const MEALS = 0;

const Content = () => {
  const { translateRaw } = useT9n('home-page-meals');
  const { isLoadingRteHome, ...home } = useRTEHomeRepository();
  const hasKorvaneFormExperience = useKorvaneFormExperience();
  const { trackSwitchBrandVariation, trackHomepageDisplay } = useRTEHomeAnalytics();
  const [activeTabIndex, setActiveTabIndex] = useState(MEALS);
  // New parameters mean that a reactivation link was opened. What it shows is on the first tab.
  const { params } = useRoute<RouteProp<HomeStackParamsList, HomeStackRoutes.Homefront>>();
  const [link, setLink] = useState(params);
  if (params !== link) {
    setLink(params);
    setActiveTabIndex(MEALS);
  }
  // The placeholder shows only before the first content, not whenever something loads again.
  const [hasContent, setHasContent] = useState(false);
  if (!isLoadingRteHome && !hasContent) setHasContent(true);
  useDeliveryUpdatedListener();

  const [first] = home.deliveries;
  const hasReported = useRef(false);
  const reportDisplay = useEffectEvent(() => {
    if (!first || hasReported.current) return;
    hasReported.current = true;
    trackHomepageDisplay(first.state?.type || 'unknown');
  });
  // Each event carries the customer's id, which comes with the customer's record.
  const canReport = first !== undefined && !home.isLoadingCustomerInfo;
  useEffect(() => {
    if (canReport) reportDisplay();
  }, [canReport]);

  if (!hasContent) return <HomeSkeletonLoader />;

  const switchTab = (index: number) => {
    if (index !== activeTabIndex) trackSwitchBrandVariation(index);
    setActiveTabIndex(index);
  };
  return (
    <ReactivationOffer subscriptions={home.subscriptions}>
      {hasKorvaneFormExperience && (
        <TopBar
          activeTabIndex={activeTabIndex}
          setActiveTabIndex={switchTab}
          tabs={[
            { title: translateRaw('homepage.top_nav_bar.meals_option') },
            { title: translateRaw('homepage.top_nav_bar.supplements_option') },
          ]}
        />
      )}
      {activeTabIndex === MEALS ? (
        <Meals {...home} />
      ) : (
        <KorvaneFormEntrypoint returnToKorvaneMeals={() => setActiveTabIndex(MEALS)} />
      )}
    </ReactivationOffer>
  );
};

/** The home screen of ready-to-eat brands. */
export const RTEHome = () => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <DefaultScreenProvider moduleType="screen" moduleName="rte_home" squad="delivery-satisfaction">
      <AnalyticsWrapper defaultParams={{ screenName: SCREEN_NAME.HOME }}>
        <SafeAreaView style={styles.screen} testID="rte-home-container">
          <Content />
        </SafeAreaView>
      </AnalyticsWrapper>
    </DefaultScreenProvider>
  );
};
