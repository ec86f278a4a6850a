import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import type { WebViewHandle } from '@app/web-view/WebView';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import { AnalyticsProvider } from '@libs/observability/analytics/AnalyticsProvider';
import { useTimeToInteractivity, useTimeToRender } from '@libs/observability/timing';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { KorvaneFormEntrypoint } from '../sister-brand/KorvaneFormEntrypoint';
import { PROGRAMS_HOME_TRACE_ID, SCREEN_NAME, WEBVIEW_CONTAINER_TEST_ID } from './constants';
import { Dashboard } from './dashboard/Dashboard';
import { LoadingDashboard } from './dashboard/LoadingDashboard';
import { useHostTab } from './dashboard/useHostTab';
import { useReloadProgramHome } from './dashboard/useReloadProgramHome';
import { ProgramsExperienceSwitcher } from './ProgramsExperienceSwitcher';
import { useHasProgramsAndVMSSubscriptions } from './useHasProgramsAndVMSSubscriptions';
import { useProgramsHomeAnalytics } from './useProgramsHomeAnalytics';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.neutral.background.default' },
  content: { flex: 1 },
});

const MEALS = 0;

/** For the analytics events of the reactivation button and of the sister brand's section, which name no screen. */
const defaultParams = { screenName: SCREEN_NAME };

const Content = () => {
  const styles = useVantileStyles(stylesConfig);
  const [activeTabIndex, setActiveTabIndex] = useState(MEALS);
  const webView = useRef<WebViewHandle>(null);
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  // Stays true when a request that failed is repeated, so that the page stays, too.
  const { data: subscriptions, isFetched } = useCustomerSubscriptions({});
  const hasSupplements = useHasProgramsAndVMSSubscriptions();
  const hostTab = useHostTab();
  const { trackMealSelectionsSaved } = useProgramsHomeAnalytics();
  useReloadProgramHome(webView);
  const { measureTTROnLayout } = useTimeToRender({ traceName: PROGRAMS_HOME_TRACE_ID });
  useTimeToInteractivity({ traceName: PROGRAMS_HOME_TRACE_ID });

  return (
    <>
      {hasSupplements && (
        <ProgramsExperienceSwitcher activeTabIndex={activeTabIndex} setActiveTabIndex={setActiveTabIndex} />
      )}
      {hasSupplements && activeTabIndex !== MEALS ? (
        <KorvaneFormEntrypoint returnToKorvaneMeals={() => setActiveTabIndex(MEALS)} />
      ) : (
        <View style={styles.content} onLayout={measureTTROnLayout} testID={WEBVIEW_CONTAINER_TEST_ID}>
          {brand && isFetched ? (
            <Dashboard
              brand={brand}
              subscriptions={subscriptions?.items ?? []}
              webView={webView}
              hostTab={hostTab}
              onMessageCallback={trackMealSelectionsSaved}
            />
          ) : (
            <LoadingDashboard />
          )}
        </View>
      )}
    </>
  );
};

/** The programme's dashboard on the brand's website; beside it, for who has them, the sister brand's supplements. */
export const ProgramsHome = () => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <DefaultScreenProvider moduleType="screen" moduleName="programs-webview" squad="rte-programs">
      <SafeAreaView style={styles.screen}>
        <AnalyticsProvider defaultParams={defaultParams}>
          <Content />
        </AnalyticsProvider>
      </SafeAreaView>
    </DefaultScreenProvider>
  );
};
