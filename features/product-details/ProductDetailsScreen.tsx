/*
 * Loads one product of a delivery and lays it out as a header, a scrolling body and a footer. The
 * repository hook supplies the product data, the chosen customization and pairing, and their
 * setters; the body changes the choice through these, and the footer gets the price that follows
 * from it. Sections deeper down read the product from the DataProvider instead of through props.
 * The scroll position travels separately, as a shared value from the scroll handler to the layout.
 */
import { ErrorBoundary } from '@app/error-boundary/ErrorBoundary';
import { ScreenState } from '@app/screen-state/ScreenState';
import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useFloatingButtonLayoutSyles } from '@shop/floating-store-button/useFloatingButtonLayoutSyles';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { getShowTotalPrice } from '@shop/product-card/getShowTotalPrice';
import { DataProvider, type DetailsVariant, type TrackingParams } from '@shop/product-details/data/DataProvider';
import { getProductDetailsData } from '@shop/product-details/data/getProductDetailsData';
import { useProductDetailsRepository } from '@shop/product-details/data/useProductDetailsRepository';
import { Footer } from '@shop/product-details/footer/Footer';
import { DetailsAnalytics } from '@shop/product-details/sections/DetailsAnalytics';
import { ErrorView } from '@shop/product-details/sections/ErrorView';
import { getProductSelectionPrice } from '@shop/selection/getProductSelectionPrice';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DefaultLayout } from './DefaultLayout';
import { Header } from './Header';
import { RTELayout } from './RTELayout';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.alternative' },
  content: { flex: 1 },
});

const edgesAboveFooter = ['top', 'left', 'right'] as const;
/**
 * For view-only mode: with no footer below the content, the screen itself has to keep clear of the
 * bottom edge.
 */
const allEdges = [...edgesAboveFooter, 'bottom'] as const;

interface Props {
  /** The shoppable product. */
  id: string;
  /**
   * Passed on to the DataProvider with the other details.
   */
  planId?: string;
  /** The week of the delivery. */
  deliveryId: string;
  /**
   * Removes the footer and the favorite button, and is handed to the layout so that it can leave
   * out its own controls.
   */
  viewOnly: boolean;
  /**
   * 'PAUSED' for a skipped week, otherwise 'EDIT'. The back button, for one, reads it from the
   * DataProvider to report whether the week is editable.
   */
  variant: DetailsVariant;
  trackingParams: TrackingParams;
  /** Floats over the content in place of the footer. */
  pausedFooter?: ReactElement;
}

/**
 * Whatever is not named here lands in 'details' and is spread into the DataProvider, so a prop
 * added to this screen reaches the provider too unless it is taken out here.
 */
export const ProductDetailsScreen = ({ viewOnly, pausedFooter, ...details }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { id, deliveryId } = details;
  const repository = useProductDetailsRepository(id, deliveryId, false);
  const { selectedCustomization, selectedPairing, subscriptionId, customerId, prices, lines } = repository;
  const isReadyToEat = useIsReadyToEat();
  const { contentOffsetStyle } = useFloatingButtonLayoutSyles({ screen: StoreStackRoutes.ProductDetails });
  // A shared value rather than state: writing it on each scroll event moves the picture without
  // rendering this screen again.
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollOffset.set(contentOffset.y);
  });

  // React Compiler only memoises what stands below all hooks. Without that, every section would redraw with this
  // screen.
  const shown = getProductDetailsData(repository.productData, id, selectedCustomization);

  // Serves twice: as the result when there is no product to show, and as the fallback when a
  // section throws while rendering.
  const failure = (
    <SafeAreaView style={styles.screen}>
      <ErrorView showBackButton />
    </SafeAreaView>
  );
  // Has to come before the check for data. While loading, the product may still be absent, and the
  // customer would see the error view first.
  if (repository.state === 'loading') return <ScreenState isLoading />;
  if (!shown) return failure;

  // The capital letter matters, because JSX takes a lowercase name for a built-in element. Both
  // layouts accept the same props, so the choice is made once here.
  const Layout = isReadyToEat ? RTELayout : DefaultLayout;
  const showTotalPrice = getShowTotalPrice(isReadyToEat, shown);
  const price = getProductSelectionPrice(selectedCustomization, selectedPairing, showTotalPrice, prices, lines);

  // The boundary catches errors from the components below it, not from the hooks and calculations
  // above. The extra bottom space in the scroll view is added only with a paused footer, which
  // floats over the content and would otherwise hide its end.
  return (
    <ErrorBoundary scope={{ moduleName: 'product_details' }} fallback={failure}>
      <DataProvider {...details} productDetails={shown} subscriptionId={subscriptionId} customerId={customerId}>
        <DetailsAnalytics>
          <SafeAreaView edges={viewOnly ? allEdges : edgesAboveFooter} style={styles.screen}>
            <View style={styles.content}>
              <Header
                recipeId={shown.product.id}
                showFavoriteButton={!viewOnly && isReadyToEat}
                isFavorited={repository.isFavorited}
                onFavoritePress={repository.favoriteProduct}
              />
              <Animated.ScrollView
                showsVerticalScrollIndicator={false}
                scrollEventThrottle={1}
                onScroll={onScroll}
                contentContainerStyle={pausedFooter && contentOffsetStyle}
              >
                <Layout
                  scrollOffset={scrollOffset}
                  viewOnly={viewOnly}
                  selectedCustomization={selectedCustomization}
                  selectedPairing={selectedPairing}
                  setSelectedCustomization={repository.setSelectedCustomization}
                  setSelectedPairing={repository.setSelectedPairing}
                />
              </Animated.ScrollView>
            </View>
            {!viewOnly && (
              <Footer
                {...price}
                selectedCustomization={selectedCustomization}
                selectedPairing={selectedPairing}
                showTotalPrice={showTotalPrice}
                showSubscriptionFooter={shown.isAddon && shown.isSubscribable}
                pausedFooter={pausedFooter}
              />
            )}
          </SafeAreaView>
        </DetailsAnalytics>
      </DataProvider>
    </ErrorBoundary>
  );
};
