import { TracingProvider } from '@libs/observability/TracingProvider';
import { createEntry } from './carousel/BenefitCarouselEntry';
import { BenefitsCarousel } from './carousel/BenefitsCarousel';
import { useBenefitsCarouselTranslations } from './carousel/useBenefitsCarouselTranslations';
import { type BenefitWidgetProps, useBenefitWidget } from './useBenefitWidget';
import { useNavigationForWidgets } from './useNavigationForWidgets';
import { useWalletBenefitsForWeek } from './useWalletBenefitsForWeek';

/** Everything that the customer gets cheaper or free in a week; each card leads to where it can be spent. */
export const BenefitsCarouselWidget = ({ subscriptionId, week, planId }: BenefitWidgetProps) => {
  const benefits = useWalletBenefitsForWeek({ subscriptionId, week });
  const texts = useBenefitsCarouselTranslations();
  const { plan, isSkipped, drawerActions } = useBenefitWidget({ planId, week });
  const { handleBenefitNavigation, handleOpenDrawer } = useNavigationForWidgets({
    ...drawerActions,
    planId,
    week,
    subscriptionId,
    plan,
    widgetSource: 'benefits-carousel-widget',
  });
  if (benefits.status !== 'success' || benefits.data.length === 0) return null;

  // Traces are evaluated with a comma after each value, also after the last.
  const list = (field: 'type' | 'applicableTo' | 'source') =>
    benefits.data.map((benefit) => `${benefit[field]},`).join('');
  return (
    <TracingProvider
      moduleType="component"
      moduleName="BenefitsCarouselWidget"
      squad="delivery-satisfaction"
      attributes={{
        scope: 'widgets',
        count: benefits.data.length,
        types: list('type'),
        applicableTo: list('applicableTo'),
        source: list('source'),
        subscriptionId,
        week,
      }}
    >
      <BenefitsCarousel
        testID="benefits-carousel-flatlist"
        title={texts.getWidgetTitle(benefits.data.length)}
        benefits={benefits.data.map((benefit) => createEntry(benefit, texts))}
        plan={plan}
        isSkipped={isSkipped}
        onBenefitPress={handleBenefitNavigation}
        openDrawer={handleOpenDrawer}
      />
    </TracingProvider>
  );
};
