import { PlanDataAccess } from '@bridge/repositories/plan';
import { useNextModifiableWeek } from '../deliveries/useNextModifiableWeek';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { readText, type ScreenWidget } from './screenConfiguration';
import { MerchandisingWidget } from './widgets/MerchandisingWidget';
import { PromotionPageHeader } from './widgets/PromotionPageHeader';

interface Props {
  widget: ScreenWidget;
}

/** One widget that the server placed on a screen. A kind that this version doesn't know takes no space. */
export const WidgetContainer = ({ widget }: Props) => {
  switch (widget.displayType) {
    case 'merchandising-widget':
      return <WeekMerchandisingWidget widget={widget} />;
    case 'promotion-header-widget': {
      // It also leads back, whatever the server left out.
      const { title, imageUrl, description } = widget.content ?? {};
      return (
        <PromotionPageHeader
          title={readText(title)}
          heroImage={readText(imageUrl)}
          description={readText(description)}
        />
      );
    }
    default:
      return null;
  }
};

/**
 * The card leads to what can be added to a box: that of the store's week, else of the next that can still change. It takes
 * no space until there is one.
 */
const WeekMerchandisingWidget = ({ widget }: Props) => {
  const { data: planId } = PlanDataAccess.queries.usePlanId();
  const { data: subscriptionId } = PlanDataAccess.queries.useSubscriptionId();
  const selectedWeekId = useStorefrontStore((store) => store.selectedWeekId);
  const { data: nextWeek } = useNextModifiableWeek(subscriptionId, { isNeeded: !selectedWeekId });
  const deliveryId = selectedWeekId || nextWeek;
  return planId && deliveryId ? <MerchandisingWidget widget={widget} planId={planId} deliveryId={deliveryId} /> : null;
};
