import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { Price } from '../../pictures-and-prices/Price';
import { CardButton, CardFrame, Z_INDEXES } from '../CardFrame';
import type { SkippedCardProps } from '../EditCardProps';
import { Headline } from '../elements/Headline';
import { Label } from '../elements/Label';
import { QuickInfo } from '../elements/QuickInfo';
import { getSuffixes, Title } from '../elements/Title';
import { SkippedFavoriteButton } from '../FavoriteButton';
import { Image } from '../Image';
import { stylesConfig as cardStylesConfig, SMALL_IMAGE } from '../small/smallCard.styles';
import { ProductTags } from '../tags/ProductTags';

const stylesConfig = createStylesConfig({
  // Over the picture's corner: the section's padding, plus the distance from the edge.
  favorite: {
    position: 'absolute',
    zIndex: Z_INDEXES.favorite,
    top: ({ global }) => global.spacing.sm1 + global.spacing.xs,
    left: ({ global }) => global.spacing.sm2 + global.spacing.xs,
  },
});

export const SkippedSmallCard = ({
  data,
  label,
  quickInfoItems,
  showImageDimmed,
  price,
  isReadyToEat,
  openProductDetails,
}: SkippedCardProps) => {
  const card = useVantileStyles(cardStylesConfig);
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('features.ProductCard');
  const { product } = data;

  return (
    <CardFrame style={card.container}>
      <CardButton
        onPress={openProductDetails}
        accessibilityHint={translateRaw('features.ProductCard.accessibility.skipped')}
      >
        <CardFrame.Section>
          <CardFrame.HStack style={card.row}>
            <Image image={product.image} size={SMALL_IMAGE} dimmed={showImageDimmed} style={card.image} />
            <CardFrame.VStack style={[card.opener, card.texts]}>
              <CardFrame.HStack>
                <Label label={label} />
              </CardFrame.HStack>
              <View>
                <Title type="headline-sm" suffix={getSuffixes(data)}>
                  {product.name}
                </Title>
                <Headline headline={product.headline} type="body-xs-regular" />
              </View>
              <QuickInfo items={quickInfoItems} />
              <ProductTags data={data} />
              <Price
                price={price.totalPrice}
                strikethroughPrice={price.totalPriceBeforeDiscount}
                discountPercentage={price.totalDiscountPercentage}
                isPerServing={price.isPerServing}
                horizontal
              />
            </CardFrame.VStack>
          </CardFrame.HStack>
        </CardFrame.Section>
      </CardButton>
      {isReadyToEat && <SkippedFavoriteButton product={product} style={styles.favorite} />}
    </CardFrame>
  );
};
