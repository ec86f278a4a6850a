/*
 * Narrows the cart's upsell products to those worth offering and shows them as a row of cards
 * below a title and a browse link. The list is filtered against the box selection, so a card
 * leaves or returns as the box changes. The link gets the delivery's id, so that the redirection
 * knows the week.
 */
import { Carousel, Link, useFontScale, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { selectIsAvailable } from '@shop/selection/productInBox';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useWindowDimensions, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import { useCartProducts, useDataContext } from '../data/CartDataContext';
import { SectionTitle } from '../layout/SectionTitle';
import { useUpsellRedirectionAction } from '../useUpsellRedirectionAction';
import { UpsellCard } from './UpsellCard';
import { stylesConfig, UPSELL_CAROUSEL_WIDTH } from './UpsellCard.styles';

const SCREEN_MARGINS = 2 * 16;

/** Suggests add-ons that are not in the box yet. */
export const UpsellCarousel = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const fontScale = useFontScale();
  // The width grows with the customer's font size, but a card never gets wider than the window
  // less both margins: at most 343 on a window of 375.
  const itemWidth = Math.min(UPSELL_CAROUSEL_WIDTH * fontScale, useWindowDimensions().width - SCREEN_MARGINS);
  const { delivery } = useDataContext();
  const { upsellProducts } = useCartProducts();
  const browse = useUpsellRedirectionAction({ deliveryId: delivery?.id });
  // `filter` builds a new array at each run, which alone would count as a change of state.
  // `useShallow` compares the elements instead, so the same products in the same order cause no
  // new render.
  const offered = useMealSelection(
    useShallow((box) =>
      upsellProducts.filter(
        ({ selection, product: { id, isAddon } }) => !selection && isAddon && selectIsAvailable(box, id),
      ),
    ),
  );
  // With nothing to offer, the title and the link go too. This must stay below the hooks, which
  // have to run on every render.
  if (offered.length === 0) return null;

  return (
    <View style={styles.section}>
      <View style={[styles.header, fontScale > 1 && styles.header_largeText]}>
        <SectionTitle title={translateRaw('cart.revamp.market_cross_selling_eos.title')} />
        <Link type="body-md-bold" onPress={browse} testID="browse-all-link">
          {translateRaw('cart.revamp.market_cross_selling_eos.browse')}
        </Link>
      </View>
      <Carousel
        data={offered}
        keyExtractor={({ product }) => `product-card-${product.id}`}
        renderItem={({ item, index }) => <UpsellCard product={item} position={index + 1} width={itemWidth} />}
        itemWidth={itemWidth}
        itemGap="components.carousel.spacing.mobile.gap"
        hidePaginationDots
        style={styles.carousel}
        contentContainerStyle={styles.carouselContent}
      />
    </View>
  );
};
