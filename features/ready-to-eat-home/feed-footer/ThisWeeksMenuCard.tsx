import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { AddonsCarousel, AddonsCarouselHeader } from '../courses/AddonsCarousel';
import type { CarouselItem } from '../courses/CarouselItem';
import { MealsCarousel } from '../courses/MealsCarousel';
import type { DeliveryMenu } from '../data/useDeliveryMenuByWeek';

const stylesConfig = createStylesConfig({
  card: { marginTop: 'global.spacing.md1', padding: 'global.spacing.sm2', gap: 'global.spacing.sm2' },
  addons: { marginTop: 'global.spacing.sm2' },
});

const toCarouselItem = ({ recipe }: DeliveryMenu['meals'][number]): CarouselItem => ({
  ...recipe,
  shoppableProductId: '',
});

interface Props {
  upcomingMenu: DeliveryMenu;
}

/** For customers who have cancelled: what they could eat this week. */
export const ThisWeeksMenuCard = ({ upcomingMenu }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('home-page-meals');
  const meals = upcomingMenu.meals.map(toCarouselItem);
  const addOns = (upcomingMenu.addOns?.groups ?? []).flatMap((group) => group.addOns ?? []).map(toCarouselItem);
  const strip = { week: upcomingMenu.week, isSubscriptionCancelled: true };

  return (
    <View style={styles.card} testID="this-weeks-menu">
      <Text type="headline-lg">{translateRaw('deliveries.mealcard.header_title')}</Text>
      <Text type="headline-md">{translateRaw('homepage.top_nav_bar.meals_option')}</Text>
      <MealsCarousel {...strip} meals={meals} deliverySize={meals.length} />
      {addOns.length > 0 && (
        <View style={styles.addons}>
          <AddonsCarouselHeader type="headline-md" />
          <AddonsCarousel {...strip} addOns={addOns} deliverySize={addOns.length} />
        </View>
      )}
    </View>
  );
};
