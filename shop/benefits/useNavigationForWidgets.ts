import type { BenefitsActions } from '@bridge/repositories/handleBenefitsAnswer';
import { BenefitsDrawerScreens } from '@bridge/repositories/nativeNavigation';
import type { CustomerPlan } from '@libs/network/data/customer/plans';
import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { useUpsellNavigation } from '../navigation/useUpsellNavigation';
import { useShowCategory } from '../storefront/useShowCategory';
import type { BenefitType } from './benefitType';
import { getNavigationAction } from './navigationMapping';
import { useCampaignRedirectionConfig } from './useCampaignRedirectionConfig';
import { useOpenBenefitsDrawer } from './useOpenBenefitsDrawer';

interface Options extends BenefitsActions {
  planId?: string;
  week?: string;
  subscriptionId?: string;
  plan?: Pick<CustomerPlan, 'planType'>;
  /** The widget's name in events. */
  widgetSource: string;
  screenName?: BenefitsDrawerScreens;
}

interface BenefitItem {
  applicableTo: string;
  campaignType?: string;
  type: BenefitType;
}

/** The ways out of a benefit widget: into a category, to the add-on market, or to the host's drawer. */
export const useNavigationForWidgets = ({
  planId,
  week = '',
  subscriptionId = '',
  plan,
  widgetSource,
  screenName = BenefitsDrawerScreens.StoreFront,
  ...actions
}: Options) => {
  const { setGlobalParameters } = useAnalyticsContext();
  const upsell = useUpsellNavigation();
  const showCategory = useShowCategory(week);
  const { getSubcategoryRedirectionFromCampaignType } = useCampaignRedirectionConfig();
  const { mutate: openDrawer } = useOpenBenefitsDrawer({ week, subscriptionId, screenName, ...actions });

  const setWidget = (widget?: string) => setGlobalParameters({ widget_selected_from: widget });

  const navigateToUpsell = (weekId: string, preSelectedSubcategory?: string) => {
    setWidget();
    upsell.navigateToUpsell({ weekId, preSelectedSubcategory, widgetSource });
  };

  const navigateToCategory = (categoryId?: string, subcategoryId?: string) => {
    setWidget(widgetSource);
    showCategory(categoryId, subcategoryId);
  };

  const handleOpenDrawer = () => {
    setWidget();
    openDrawer();
  };

  const handleBenefitNavigation = (item: BenefitItem) => {
    if (!week || !planId || !plan?.planType) return;
    const { action, target, subcategory: usual } = getNavigationAction(plan.planType, item.applicableTo);
    const subcategory = getSubcategoryRedirectionFromCampaignType(item) ?? usual;
    if (action === 'category') navigateToCategory(target, subcategory);
    else if (action === 'upsell') navigateToUpsell(week, subcategory);
    else openDrawer();
  };

  return { handleBenefitNavigation, handleOpenDrawer };
};
