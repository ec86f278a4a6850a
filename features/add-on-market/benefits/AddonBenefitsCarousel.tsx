import { createStylesConfig, Spinner, useVantileStyles } from '@libs/design-system';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { createEntry } from '@shop/benefits/carousel/BenefitCarouselEntry';
import { BenefitsCarousel } from '@shop/benefits/carousel/BenefitsCarousel';
import { useBenefitsCarouselTranslations } from '@shop/benefits/carousel/useBenefitsCarouselTranslations';
import { type BenefitWidgetProps, useBenefitWidget } from '@shop/benefits/useBenefitWidget';
import { useCampaignRedirectionConfig } from '@shop/benefits/useCampaignRedirectionConfig';
import { useNavigationForWidgets } from '@shop/benefits/useNavigationForWidgets';
import { useWalletBenefitsForWeek } from '@shop/benefits/useWalletBenefitsForWeek';
import type { WalletBenefit } from '@shop/benefits/WalletBenefit';
import { View } from 'react-native';
import { getBenefitSubcategory, isStaticInMarket } from './getBenefitSubcategory';

interface Props extends BenefitWidgetProps {
  setSubcategory: (subcategory: string) => void;
}

const WIDGET_SOURCE = 'benefits-carousel-widget';

const stylesConfig = createStylesConfig({
  loading: {
    marginVertical: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.md2',
    paddingHorizontal: 'global.spacing.md1',
    alignItems: 'center',
  },
});

/** Of the week's benefits, those that are spent on add-ons. */
const useAddonBenefitsForWeek = (options: Parameters<typeof useWalletBenefitsForWeek>[0]) => {
  const benefits = useWalletBenefitsForWeek(options);
  if (benefits.status !== 'success') return benefits;
  const isForAddons = ({ applicableTo }: WalletBenefit) => applicableTo === 'addons' || applicableTo === 'freeAddons';
  return { ...benefits, data: benefits.data.filter(isForAddons) };
};

/** What the customer gets cheaper or free among the add-ons. A press shows where, without leaving the market. */
export const AddonBenefitsCarousel = ({ subscriptionId, week, planId, setSubcategory }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const benefits = useAddonBenefitsForWeek({ subscriptionId, week });
  const texts = useBenefitsCarouselTranslations();
  const { plan, isSkipped, drawerActions } = useBenefitWidget({ planId, week });
  const { getSubcategoryRedirectionFromCampaignType } = useCampaignRedirectionConfig();
  const { handleOpenDrawer } = useNavigationForWidgets({
    ...drawerActions,
    planId,
    week,
    subscriptionId,
    plan,
    widgetSource: WIDGET_SOURCE,
  });

  if (benefits.status === 'pending') {
    return (
      <View style={styles.loading}>
        <Spinner size="sm" />
      </View>
    );
  }
  if (benefits.status === 'error' || benefits.data.length === 0) return null;
  const entries = benefits.data
    .map((benefit) => createEntry(benefit, texts))
    .map((entry) => ({ ...entry, isStatic: isStaticInMarket(entry) }));

  return (
    <TracingProvider
      moduleType="component"
      moduleName="AddonBenefitsCarouselWidget"
      squad="delivery-satisfaction"
      attributes={{ scope: 'widgets', count: entries.length, subscriptionId, week, useInternalData: true }}
    >
      <BenefitsCarousel
        testID="addon-benefits-carousel-flatlist"
        title={texts.getAddOnWidgetTitle(entries.length)}
        benefits={entries}
        plan={plan}
        isSkipped={isSkipped}
        onBenefitPress={(benefit) => {
          const subcategory = getBenefitSubcategory(benefit, {
            planType: plan?.planType,
            getRedirection: getSubcategoryRedirectionFromCampaignType,
          });
          if (subcategory) setSubcategory(subcategory);
        }}
        openDrawer={handleOpenDrawer}
      />
    </TracingProvider>
  );
};
