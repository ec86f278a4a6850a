import { useVantileStyles } from '@libs/design-system';
import { SubscriptionFooter } from '../../add-on-subscription/SubscriptionFooter';
import { CardFrame } from '../CardFrame';
import type { EditCardProps } from '../EditCardProps';
import { getShoppableProductQuickInfo } from '../getShoppableProductQuickInfo';
import { Footer } from './Footer';
import { LargeCardFace } from './LargeCardFace';
import { LargeCardNudges } from './LargeCardNudges';
import { stylesConfig } from './largeCard.styles';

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
    <CardFrame onPress={openProductDetails} style={[styles.container, isSelected && styles.container_selected]}>
      <LargeCardFace
        data={data}
        label={label}
        showImageDimmed={showImageDimmed}
        openProductDetails={openProductDetails}
        quickInfoItems={getShoppableProductQuickInfo({ product, isAddon, textType: 'body-sm-regular' })}
        showSustainability
        nudges={<LargeCardNudges data={data} pairingIds={pairingIds} isSelected={isSelected} />}
      />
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
    </CardFrame>
  );
};
