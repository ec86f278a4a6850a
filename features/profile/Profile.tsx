/*
 * Puts together the profile screen as one scrolling list, with providers for the route's
 * parameter, tracing and analytics around it. Two guards divide the list: account sections and
 * logout are for signed-in customers, while help, support and country selection stand outside and
 * are there for guests too. Opening the screen reports an analytics event.
 */
import { AuthGuard } from '@app/auth-guard/AuthGuard';
import { useNavigationHeader } from '@app/navigation/useNavigationHeader';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { AnalyticsProvider } from '@libs/observability/analytics/AnalyticsProvider';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';
import { TracingProvider } from '@libs/observability/TracingProvider';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SCREEN_NAME } from '@shop/analytics/analyticsValues';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AccountHeader } from './account-header/AccountHeader';
import { CashCreditOnboardingBanner } from './cash-credit/CashCreditOnboardingBanner';
import { LoginSignup } from './LoginSignup';
import { ProfileContextProvider } from './ProfileContext';
import type { ProfileStackParamsList, ProfileStackRoutes } from './routes';
import { AccountDetails } from './settings/AccountDetails';
import { CountrySelection } from './settings/CountrySelection';
import { HelpCenter } from './settings/HelpCenter';
import { Logout } from './settings/Logout';
import { PlanSettings } from './settings/PlanSettings';
import { Support } from './settings/Support';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.alternative' },
  content: { paddingVertical: 'global.spacing.sm2' },
});

/**
 * One object for the life of the module, so a new render does not hand the analytics provider new
 * defaults.
 */
const defaultParams = { tribe: Tribe.ConsumerCore, screenName: SCREEN_NAME.PROFILE };

const useOpenScreenEvent = () => {
  const { trackOpenScreenEvent } = useAnalyticsTracker();
  // 'void' drops the tracker's result, because React would take a returned value for the cleanup
  // function. The event is sent on mount, and again if the tracking function's identity changes.
  useEffect(() => void trackOpenScreenEvent({ screenName: SCREEN_NAME.PROFILE }), [trackOpenScreenEvent]);
};

type Props = NativeStackScreenProps<ProfileStackParamsList, ProfileStackRoutes.Profile>;

/**
 * All that asks the gateway for the customer's records stands inside the guards. A guest's request would make the host sign
 * out, and by then the next customer may have signed in.
 */
export const Profile = ({ route, navigation }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // Needs the navigation object, so it is called here on the screen rather than in a section.
  useNavigationHeader({ navigation });
  useOpenScreenEvent();

  // Logout has a guard of its own because it comes after the sections open to guests. Its fallback
  // is null, or guests would see the login prompt a second time. The parameters may be missing, in
  // which case the preselected endpoint is undefined. The empty safe area at the end keeps the
  // last entry clear of the bottom edge when scrolled down.
  return (
    <ProfileContextProvider value={{ initialSelectedEndpointIndex: route.params?.initialSelectedEndpointIndex }}>
      <TracingProvider moduleType="screen" moduleName="profile" squad="client-platform">
        <AnalyticsProvider defaultParams={defaultParams}>
          <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
            <AuthGuard stackName="profile" fallback={<LoginSignup />}>
              <AccountHeader />
              <CashCreditOnboardingBanner />
              <PlanSettings />
              <AccountDetails />
            </AuthGuard>
            <HelpCenter />
            <Support />
            <CountrySelection />
            <AuthGuard stackName="profile" fallback={null}>
              <Logout />
            </AuthGuard>
            <SafeAreaView edges={['bottom']} />
          </ScrollView>
        </AnalyticsProvider>
      </TracingProvider>
    </ProfileContextProvider>
  );
};
