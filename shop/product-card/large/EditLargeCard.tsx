import { useVantileStyles } from '@libs/design-system';
import { SubscriptionFooter } from '../../add-on-subscription/SubscriptionFooter';
import type { EditCardProps } from '../EditCardProps';
import { Headline } from '../elements/Headline';
import { Label } from '../elements/Label';
import { QuickInfo } from '../elements/QuickInfo';
import { Title } from '../elements/Title';
import { Card } from '../frame/Card';
import { CardButton } from '../frame/CardButton';
import { getSpokenProduct } from '../frame/getSpokenProduct';
import { getShoppableProductQuickInfo } from '../getShoppableProductQuickInfo';
import { getSuffixes } from '../getSuffixes';
import { Image } from '../Image';
import { ProductTags } from '../tags/ProductTags';
import { Footer } from './Footer';
import { LargeCardNudges } from './LargeCardNudges';
import { LARGE_IMAGE, stylesConfig } from './largeCard.styles';

export const EditLargeCard = ({
  data,
  productIds,
  pairingIds,
  quantity,
  label,
  showImageDimmed,
  openProductDetails,
  ...footer
}: EditCardProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { product, isAddon } = data;
  const isSelected = quantity > 0;

  return (
    <Card onPress={openProductDetails} style={[styles.container, isSelected && styles.container_selected]}>
      {/* One element for screen readers, beside the controls: what is inside of one can't be reached. */}
      <CardButton onPress={openProductDetails} accessibilityLabel={getSpokenProduct(product, label)}>
        <Card.Section flush>
          <LargeCardNudges data={data} pairingIds={pairingIds} isSelected={isSelected} />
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
          <QuickInfo items={getShoppableProductQuickInfo({ product, isAddon, textType: 'body-sm-regular' })} />
          <ProductTags data={data} size="md" showSustainability />
        </Card.Section>
      </CardButton>
      <Footer {...footer} data={data} productIds={productIds} pairingIds={pairingIds} quantity={quantity} />
      {footer.isSubscribable && (
        <SubscriptionFooter
          productId={data.id}
          productSku={footer.productSku}
          recipeId={product.id}
          paddingHorizontal="lg"
          style={styles.subscription}
        />
      )}
    </Card>
  );
};
