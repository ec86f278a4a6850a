import { Button, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { SOURCE } from '@shop/analytics/analyticsValues';
import { ImageCloudinary } from '@shop/pictures-and-prices/ImageCloudinary';
import { ImageProxy } from '@shop/pictures-and-prices/ImageProxy';
import { Price } from '@shop/pictures-and-prices/Price';
import { CardButton } from '@shop/product-card/CardFrame';
import { useProductControls } from '@shop/product-card/selection/useProductControls';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { Pressable, View } from 'react-native';
import type { EnrichedProductItem } from '../data/EnrichedProductItem';
import { useOpenProduct } from '../useOpenProduct';
import { stylesConfig, UPSELL_CAROUSEL_HEIGHT } from './UpsellCard.styles';

interface Props {
  product: EnrichedProductItem;
  /** Its place in the carousel, from 1. */
  position: number;
  width: number;
}

/** A suggested add-on. A press on the card opens its details, the button adds it to the box. */
export const UpsellCard = ({ product: { mainItemId, product, price }, position, width }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  const openProduct = useOpenProduct();
  const { increase, add } = useProductControls({ productId: product.id });
  const isRenewing = useMealSelection((state) => state.isRenewing);
  const { name, image, isAlcoholic } = product.product;

  const open = () => {
    if (!increase.isDisabled) openProduct({ productId: mainItemId, position, source: SOURCE.CAROUSEL });
  };

  return (
    <Pressable
      testID="product-card"
      accessible={false}
      focusable={false}
      disabled={increase.isDisabled}
      onPress={open}
      style={({ pressed }) => [styles.card, { width }, pressed && styles.card_pressed]}
    >
      <CardButton onPress={open}>
        <ImageCloudinary
          source={{ uri: image }}
          width={width}
          height={UPSELL_CAROUSEL_HEIGHT}
          proxy={ImageProxy.cloudfront}
          accessible={false}
          style={styles.image}
          testID="product-card-image"
        />
        <View style={styles.texts}>
          <Text type="headline-sm" numberOfLines={3} accessible={false} testID="product-card-name">
            {name}
          </Text>
          {price && (
            <Price
              price={Number(price.totalAmount)}
              strikethroughPrice={price.baseTotalAmount ? Number(price.baseTotalAmount) : undefined}
              discountPercentage={Number(price.discountPercentage ?? 0)}
              shouldShowPlus={false}
              weight="bold"
              testID="product-card-price"
            />
          )}
        </View>
      </CardButton>
      <View style={styles.add}>
        <Button
          variant="secondary"
          size="sm"
          disabled={isRenewing}
          onPress={() => add({ isAlcoholic })}
          accessibilityLabel={`${translateRaw('recipe-detail.multiple-up.add-button')} ${name}`}
          testID="product-card-add-button"
        >
          {translateRaw('recipe-detail.multiple-up.add-button')}
        </Button>
      </View>
    </Pressable>
  );
};
