import { useScreenName } from '@app/navigation/useScreenName';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { useNavigationState } from '@react-navigation/native';
import { TOP_LAYER } from '@shop/analytics/analyticsValues';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { useProductFavoriteTracking } from '@shop/product-card/useProductFavoriteTracking';
import { useData } from '@shop/product-details/data/DataProvider';
import { BackButton } from '@shop/product-details/sections/BackButton';
import { FavoriteButton } from '@shop/product-details/sections/FavoriteButton';
import { ShareButton } from '@shop/product-details/sections/ShareButton';
import { getFoodItemType, getWeekEditability } from '@shop/product-details/sections/useRecipePreviewTracking';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { View } from 'react-native';

/** Reports the press, then goes back. */
const TrackedBackButton = () => {
  const { subscriptionId, deliveryId, productDetails, variant } = useData();
  const screenName = useScreenName();
  const trackEvent = useTrackEvent();
  const recipeId = productDetails?.product.id ?? '';

  const trackGoBack = () =>
    trackEvent(
      {
        eventName: 'SelectMeals_RecipePreviewClose',
        eventCategory: 'Recipe Preview',
        eventAction: 'Close',
        eventLabel: [subscriptionId, deliveryId, recipeId].join('|'),
        screenName,
      },
      {
        recipe_id: recipeId,
        food_item_type: getFoodItemType(productDetails),
        top_layer: TOP_LAYER.PRODUCT_DETAILS,
        // The same for a skipped week.
        delivery_state: 'BEFORE_CUT_OFF',
        week_editable: getWeekEditability(variant),
      },
    );

  return <BackButton onGoBack={trackGoBack} />;
};

const stylesConfig = createStylesConfig({
  row: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 'global.spacing.xs',
  },
  controls: { flexDirection: 'row' },
});

/** Reports a press on the heart under the name of the screen from which the product was opened. */
const useProductDetailsAnalytics = ({ recipeId }: { recipeId: string }) => {
  const screenBelow = useNavigationState(({ index, routes }) => routes[index - 1]?.name);
  return useProductFavoriteTracking({
    screenName: screenBelow ?? StoreStackRoutes.ProductDetails,
    topLayer: TOP_LAYER.PRODUCT_DETAILS,
    recipeId,
  });
};

interface Props {
  recipeId: string;
  /** Products have no page to share yet. */
  recipeWebsiteUrl?: string;
  showFavoriteButton: boolean;
  isFavorited: boolean;
  onFavoritePress: () => void;
}

/** The controls that float over the picture. */
export const Header = ({ recipeId, recipeWebsiteUrl, showFavoriteButton, isFavorited, onFavoritePress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const isSaving = useMealSelection((state) => state.isSaving);
  const { trackRecipeFavorite } = useProductDetailsAnalytics({ recipeId });

  const toggleFavorite = () => {
    trackRecipeFavorite(!isFavorited);
    onFavoritePress();
  };

  return (
    <View style={styles.row} pointerEvents="box-none">
      <TrackedBackButton />
      <View style={styles.controls}>
        {showFavoriteButton && (
          <FavoriteButton isFavorited={isFavorited} disabled={isSaving} onToggle={toggleFavorite} />
        )}
        <ShareButton link={recipeWebsiteUrl} />
      </View>
    </View>
  );
};
