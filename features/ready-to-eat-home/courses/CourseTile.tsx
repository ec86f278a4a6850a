import { PlanDataAccess } from '@bridge/repositories/plan';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { SOURCE } from '@shop/analytics/analyticsValues';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { useStoreNavigation } from '@shop/navigation/useStoreNavigation';
import { Pressable } from 'react-native';
import type { CarouselItem } from './CarouselItem';
import { RecipeImage } from './RecipeImage';

const SIZE = 170;

const stylesConfig = createStylesConfig({
  tile: {
    width: SIZE,
    marginRight: 'global.spacing.xs',
    backgroundColor: 'alias.color.neutral.background.lightest',
    borderRadius: 'global.borderRadius.md',
  },
  picture: { width: SIZE, height: SIZE, borderRadius: 'global.borderRadius.md' },
});

const kinds = {
  meal: { label: 'MEAL_CARD.SELECTED', hint: 'MEAL_CARD.SERVINGS_TEXT_A11Y_HINT' },
  addon: { label: 'ADDON_CARD.SELECTED', hint: 'ADDON_CARD.SERVINGS_TEXT_A11Y_HINT' },
} as const;

interface Props {
  course: CarouselItem;
  kind: keyof typeof kinds;
  week: string;
  /** How many meals, or add-ons, the delivery has. */
  deliverySize: number;
  /** Makes the tile a picture without a press: details belong to a delivery. */
  isSubscriptionCancelled?: boolean;
}

export const CourseTile = ({ course, kind, week, deliverySize, isSubscriptionCancelled = false }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('home-page-meals');
  const navigation = useStoreNavigation();
  const { id, name = '', image, shoppableProductId } = course;
  const { label, hint } = kinds[kind];

  const openDetails = () =>
    navigation.navigate(StoreStackRoutes.ProductDetails, {
      productId: shoppableProductId,
      planId: PlanDataAccess.queries.peekPlanId() ?? '',
      deliveryId: week,
      source: SOURCE.CAROUSEL,
      viewOnly: true,
    });

  return (
    <Pressable
      style={styles.tile}
      disabled={isSubscriptionCancelled}
      onPress={openDetails}
      accessibilityRole={isSubscriptionCancelled ? 'image' : 'button'}
      accessibilityLabel={translateRaw(label, { name }, '{{name}}')}
      accessibilityHint={deliverySize > 0 ? `${deliverySize} ${translateRaw(hint)}` : undefined}
      testID={`${kind}-course-tile-${week}-${id}`}
    >
      <RecipeImage name={name} imagePath={image} style={styles.picture} />
    </Pressable>
  );
};
