import { OptionalPart } from '@app/error-boundary/OptionalPart';
import { BenefitsDrawerScreens } from '@bridge/repositories/nativeNavigation';
import { PlanDataAccess } from '@bridge/repositories/plan';
import { AnalyticsProvider } from '@libs/observability/analytics/AnalyticsProvider';
import { SCREEN_NAME } from '@shop/analytics/analyticsValues';
import { BenefitsCarouselWidget } from '@shop/benefits/BenefitsCarouselWidget';
import { SingleBenefitWidget } from '@shop/benefits/SingleBenefitWidget';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';

const defaultParams = { screenName: SCREEN_NAME.STORE };

const useBenefitsSubject = () => {
  const { data: planId } = PlanDataAccess.queries.usePlanId();
  const { data: subscriptionId } = PlanDataAccess.queries.useSubscriptionId();
  const week = useStorefrontStore(({ selectedWeekId }) => selectedWeekId);
  return planId && subscriptionId && week ? { planId, subscriptionId, week } : undefined;
};

/** Everything that the customer gets cheaper or free that week. */
export const AllBenefits = () => {
  const subject = useBenefitsSubject();
  if (!subject) return null;
  return (
    <AnalyticsProvider defaultParams={defaultParams} parameters={{ widget: 'benefits_carousel' }}>
      <OptionalPart name="AllBenefits">
        <BenefitsCarouselWidget {...subject} />
      </OptionalPart>
    </AnalyticsProvider>
  );
};

/** The benefit that fits the open category, if there is one. */
export const CategoryBenefit = () => {
  const subject = useBenefitsSubject();
  const category = useStorefrontStore(({ selectedCategory }) => selectedCategory?.id);
  const subcategory = useStorefrontStore(({ selectedSubcategory }) => selectedSubcategory?.id);
  if (!subject || !category) return null;
  return (
    <AnalyticsProvider defaultParams={defaultParams} parameters={{ widget: 'single_benefit' }}>
      <OptionalPart name="CategoryBenefit">
        <SingleBenefitWidget
          {...subject}
          categorySlug={category}
          subCategorySlug={subcategory}
          screenName={SCREEN_NAME.STORE}
          drawerScreenName={BenefitsDrawerScreens.StoreFront}
        />
      </OptionalPart>
    </AnalyticsProvider>
  );
};
