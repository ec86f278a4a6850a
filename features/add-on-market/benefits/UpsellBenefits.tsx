import { LoyaltyProgramState, LoyaltyProgramStateDataAccess } from '@bridge/repositories/loyalty';
import { BenefitsDrawerScreens } from '@bridge/repositories/nativeNavigation';
import { PlanDataAccess } from '@bridge/repositories/plan';
import { AnalyticsProvider } from '@libs/observability/analytics/AnalyticsProvider';
import { SCREEN_NAME } from '@shop/analytics/analyticsValues';
import { SingleBenefitWidget } from '@shop/benefits/SingleBenefitWidget';
import { MARKET_CATEGORY } from '@shop/navigation/storeLinks';
import { AddonBenefitsCarousel } from './AddonBenefitsCarousel';

interface Props {
  planId: string;
  weekId: string;
  subcategory?: string;
  setSubcategory: (subcategory: string) => void;
}

const defaultParams = { screenName: SCREEN_NAME.UPSELL };

/** The head of the market: all add-on benefits of a loyalty member, or the one that fits what is shown. */
export const UpsellBenefits = ({ planId, weekId, subcategory, setSubcategory }: Props) => {
  const { data: subscriptionId } = PlanDataAccess.queries.useSubscriptionId();
  const { data: loyaltyState } = LoyaltyProgramStateDataAccess.queries.useLoyaltyProgramState();
  if (!subscriptionId) return null;

  const isEligible =
    loyaltyState === LoyaltyProgramState.loyaltyUser || loyaltyState === LoyaltyProgramState.eligibleToOptIn;
  const benefits = { planId, subscriptionId, week: weekId };

  if (isEligible && !subcategory) {
    return (
      <AnalyticsProvider defaultParams={defaultParams} parameters={{ widget: 'benefits-carousel-widget' }}>
        <AddonBenefitsCarousel {...benefits} setSubcategory={setSubcategory} />
      </AnalyticsProvider>
    );
  }
  return (
    <AnalyticsProvider defaultParams={defaultParams} parameters={{ widget: 'single_benefit' }}>
      <SingleBenefitWidget
        {...benefits}
        categorySlug={MARKET_CATEGORY}
        subCategorySlug={subcategory}
        screenName={SCREEN_NAME.UPSELL}
        drawerScreenName={BenefitsDrawerScreens.Upsell}
      />
    </AnalyticsProvider>
  );
};
