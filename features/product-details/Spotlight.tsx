/*
 * Shows the product's picture with its label and lets it follow the scroll position. The outer
 * component waits for product data, and the inner one then reads the stock, the label and the
 * window width. Scrolling bypasses React: the animated style reads the shared offset and asks
 * 'getHeroMovement' for the matching shift and scale.
 */
import placeholder from '@assets/recipe/placeholder.webp';
import type { ShoppableProductDetailsFragment } from '@graphql';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { ImageCloudinary } from '@shop/pictures-and-prices/ImageCloudinary';
import { ImageProxy } from '@shop/pictures-and-prices/ImageProxy';
import { Label } from '@shop/product-card/elements/Label';
import { useProductLabel } from '@shop/product-card/useProductLabel';
import { useData } from '@shop/product-details/data/DataProvider';
import { selectIsSoldOut, selectQuantity } from '@shop/selection/productInBox';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { useWindowDimensions, View } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { getHeroMovement, IMAGE_SIZE } from './heroMovement';

/**
 * The negative bottom offset lets the label hang slightly below the picture.
 */
const stylesConfig = createStylesConfig({
  soldOut: { opacity: 'global.opacity.50' },
  label: { position: 'absolute', left: 'global.spacing.sm2', bottom: ({ global }) => -global.spacing.xs },
});

interface Props {
  /** How far the screen is scrolled; only the UI thread reads it. */
  scrollOffset: SharedValue<number>;
}

/**
 * Split from 'Hero' because the hooks there need a product, and hooks must not follow an early
 * return.
 */
export const Spotlight = ({ scrollOffset }: Props) => {
  const { productDetails } = useData();
  return productDetails ? <Hero shown={productDetails} scrollOffset={scrollOffset} /> : null;
};

const Hero = ({ shown: { id, product }, scrollOffset }: Props & { shown: ShoppableProductDetailsFragment }) => {
  const styles = useVantileStyles(stylesConfig);
  const { width } = useWindowDimensions();
  // A sold-out product that is already in the box does not count as sold out here: with a quantity
  // of 2 the picture stays undimmed, with 0 it fades and the label is told as well.
  const isSoldOut = useMealSelection((state) => selectIsSoldOut(state, id) && selectQuantity(state, id) === 0);
  const label = useProductLabel(product.label, isSoldOut);
  // Pulled down by 220, the offset is -220, so the picture moves up by 165 and grows to about 2.45
  // times its size. The shift stands before the scale in the list; the other way round, the scale
  // would multiply it.
  const movement = useAnimatedStyle(() => {
    const { translateY, scale } = getHeroMovement(scrollOffset.get());
    return { transform: [{ translateY }, { scale }] };
  });

  return (
    <View>
      <ImageCloudinary
        source={{ uri: product.image }}
        width={width}
        height={IMAGE_SIZE}
        alt={product.name}
        proxy={ImageProxy.cloudfront}
        resizeMode="cover"
        fallbackSource={placeholder}
        style={[isSoldOut && styles.soldOut, movement]}
      />
      <View style={styles.label}>
        <Label label={label} testID="product-label" />
      </View>
    </View>
  );
};
