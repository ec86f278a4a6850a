import type { BenefitsDrawerScreens } from '@bridge/repositories/nativeNavigation';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { AnalyticsProvider } from '@libs/observability/analytics/AnalyticsProvider';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { HomeStackRoutes } from '../navigation/homeStackRoutes';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { findApplicableBenefit } from './findApplicableBenefit';
import { SingleBenefitCard } from './single/SingleBenefitCard';
import { type BenefitWidgetProps, useBenefitWidget } from './useBenefitWidget';
import { useCampaignRedirectionConfig } from './useCampaignRedirectionConfig';
import { useOpenBenefitsDrawer } from './useOpenBenefitsDrawer';
import { useWalletBenefitsForWeek } from './useWalletBenefitsForWeek';

const screenNames: Record<string, string | undefined> = {
  [HomeStackRoutes.Homefront]: 'Home',
  [StoreStackRoutes.Storefront]: 'Store',
  [StoreStackRoutes.Upsell]: 'StoreAddonsStep',
  [StoreStackRoutes.Promotion]: 'StoreNestedPage',
};

/** The route as the events of benefit widgets name it. */
const getScreenName = (route: string) => screenNames[route] ?? 'Store';

interface Props extends BenefitWidgetProps {
  categorySlug: string;
  subCategorySlug?: string;
  /** One of `SCREEN_NAME`: the storefront and the add-on market choose differently. */
  screenName: string;
  drawerScreenName: BenefitsDrawerScreens;
}

const stylesConfig = createStylesConfig({
  container: { marginHorizontal: 'global.spacing.sm1', marginBottom: 'global.spacing.sm2' },
});

/** The one benefit that fits the category which the customer looks at, if there is one. */
export const SingleBenefitWidget = ({
  planId,
  subscriptionId,
  week,
  categorySlug,
  subCategorySlug,
  screenName,
  drawerScreenName,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const route = useRoute();
  const benefits = useWalletBenefitsForWeek({ subscriptionId, week });
  const { plan, isSkipped, drawerActions } = useBenefitWidget({ planId, week });
  const { getSubcategoryRedirectionFromTransformBenefit } = useCampaignRedirectionConfig();
  const { mutate: openDrawer } = useOpenBenefitsDrawer({
    ...drawerActions,
    subscriptionId,
    week,
    screenName: drawerScreenName,
  });

  const benefit =
    benefits.status === 'success'
      ? findApplicableBenefit(
          benefits.data,
          categorySlug,
          screenName,
          subCategorySlug,
          getSubcategoryRedirectionFromTransformBenefit,
        )
      : undefined;
  if (!benefit) return null;

  const { id, type, applicableTo, source, campaignType, value, valueType } = benefit;
  return (
    <View style={styles.container} testID="single-benefit-widget">
      <AnalyticsProvider defaultParams={{ screenName: getScreenName(route.name) }}>
        <TracingProvider
          key={id}
          moduleType="component"
          moduleName="SingleBenefitWidget"
          squad="delivery-satisfaction"
          attributes={{
            scope: 'widgets',
            id,
            type,
            applicableTo,
            source,
            campaignType,
            value,
            valueType,
            subscriptionId,
            week,
          }}
        >
          <SingleBenefitCard
            benefit={benefit}
            planType={plan?.planType}
            isSkipped={isSkipped}
            onPress={() => openDrawer()}
          />
        </TracingProvider>
      </AnalyticsProvider>
    </View>
  );
};
