import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { memo } from 'react';
import { View } from 'react-native';
import { DeliveryBenefitsPill } from '../benefits-pill/DeliveryBenefitsPill';
import { DeliveryCardHeader } from '../card-header/DeliveryCardHeader';
import { AddonsCarousel, AddonsCarouselHeader } from '../courses/AddonsCarousel';
import { editAddonsButton, editMealsButton } from '../courses/CarouselItem';
import { DeliveryCardAddonsButtons } from '../courses/DeliveryCardAddonsButtons';
import { DeliveryCardMealsButtons } from '../courses/DeliveryCardMealsButtons';
import { MealsCarousel } from '../courses/MealsCarousel';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';
import { describeDelivery } from './describeDelivery';

const stylesConfig = createStylesConfig({
  itemContainer: {
    paddingHorizontal: 'global.spacing.sm2',
    gap: 'global.spacing.sm2',
    backgroundColor: 'alias.color.neutral.background.default',
  },
  // Cancels the card's gap between this title and the strip below it.
  addonsCarouselHeader: { marginBottom: ({ global }) => -global.spacing.sm2 },
});

interface CoursesProps extends Pick<EnrichedDelivery, 'week' | 'state' | 'cart' | 'isInStore'> {
  card: ReturnType<typeof describeDelivery>;
}

/** Meals and add-ons with their buttons. Apart from the card, so that the benefits don't draw them again. */
const Courses = ({ week, state, cart, isInStore, card }: CoursesProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <>
      {card.shouldRenderMealsCarousel && (
        <MealsCarousel
          meals={isInStore ? [...card.meals, editMealsButton] : card.meals}
          deliverySize={card.deliverySizeMeals}
          week={week}
        />
      )}
      <DeliveryCardMealsButtons
        deliveryState={state}
        isMealChoiceDone={cart?.mealChoiceDone ?? false}
        isInStore={isInStore}
        week={week}
      />
      {card.shouldRenderAddonsCarousel && (
        <>
          <AddonsCarouselHeader style={styles.addonsCarouselHeader} />
          <AddonsCarousel
            addOns={isInStore ? [...card.addOns, editAddonsButton] : card.addOns}
            deliverySize={card.addOns.length}
            week={week}
          />
        </>
      )}
      {isInStore && (
        <DeliveryCardAddonsButtons deliveryState={state} isAddonsAvailable={card.hasSelectedAddons} week={week} />
      )}
    </>
  );
};

/** The card of one delivery: its state, its benefits, its meals and its add-ons. */
export const DeliveryFeedItem = memo(({ item }: { item: EnrichedDelivery }) => {
  const styles = useVantileStyles(stylesConfig);
  const { week, state, dates, flags, isPostCutOff, isInStore, cart, menu, benefits } = item;
  const card = describeDelivery({ state, isPostCutOff, cart, menu });
  const hasBenefitUnits = Boolean(benefits?.units?.length);
  const attributes = {
    scope: 'rte-home',
    week,
    state: state.type,
    skipped: card.isSkippedStatus,
    delivered: card.isBoxDelivered,
    blocked: card.isBlocked,
    benefits: hasBenefitUnits,
    selectedMeals: cart?.mealChoiceDone ?? false,
    selectedAddons: card.hasSelectedAddons,
    holiday: flags.isHolidayDelivery,
  };

  return (
    <TracingProvider
      moduleType="component"
      moduleName="DeliveryFeedItem"
      squad="delivery-satisfaction"
      attributes={attributes}
    >
      <View style={styles.itemContainer} testID={`delivery-${week}`}>
        <DeliveryCardHeader delivery={{ state, dates, flags, week }} />
        {hasBenefitUnits && <DeliveryBenefitsPill delivery={item} isSkippedStatus={card.isSkippedStatus} week={week} />}
        <Courses week={week} state={state} cart={cart} isInStore={isInStore} card={card} />
      </View>
    </TracingProvider>
  );
});
DeliveryFeedItem.displayName = 'DeliveryFeedItem';
