import { useVantileStyles } from '@libs/design-system';
import { Headline } from '../elements/Headline';
import { Label } from '../elements/Label';
import { QuickInfo } from '../elements/QuickInfo';
import { Title } from '../elements/Title';
import { Card } from '../frame/Card';
import { CardButton } from '../frame/CardButton';
import { getSpokenProduct } from '../frame/getSpokenProduct';
import { getSuffixes } from '../getSuffixes';
import { Image } from '../Image';
import { LARGE_IMAGE, stylesConfig } from '../large/largeCard.styles';
import { ServingsPrice } from '../price/ServingsPrice';
import { ProductTags } from '../tags/ProductTags';
import type { SkippedCardProps } from './SkippedCardProps';
import { SkippedFavoriteButton } from './SkippedFavoriteButton';

export const SkippedLargeCard = ({
  data,
  label,
  quickInfoItems,
  showImageDimmed,
  price,
  numberOfServings,
  isReadyToEat,
  openProductDetails,
}: SkippedCardProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { product } = data;

  return (
    <Card style={styles.container}>
      <CardButton
        onPress={openProductDetails}
        accessibilityLabel={`Skipped Product Card, ${getSpokenProduct(product, label)}`}
      >
        <Card.Section flush>
          <Label label={label} positioned />
          <Image
            image={product.image}
            name={product.name}
            size={LARGE_IMAGE}
            dimmed={showImageDimmed}
            style={styles.image}
          />
        </Card.Section>
        <Card.Section style={styles.texts}>
          <Title type="headline-md" suffix={getSuffixes(data)}>
            {product.name}
          </Title>
          <Headline headline={product.headline} type="body-sm-regular" />
          <QuickInfo items={quickInfoItems} />
          <ProductTags data={data} size="md" />
          <ServingsPrice
            isAddon={data.isAddon}
            numberOfServings={numberOfServings}
            totalPrice={price.totalPrice}
            strikethroughPrice={price.totalPriceBeforeDiscount}
            discountPercentage={price.totalDiscountPercentage}
          />
        </Card.Section>
      </CardButton>
      {isReadyToEat && <SkippedFavoriteButton product={product} style={styles.favorite} />}
    </Card>
  );
};
