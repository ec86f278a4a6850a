import { useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { CardFrame } from '../CardFrame';
import type { SkippedCardProps } from '../EditCardProps';
import { SkippedFavoriteButton } from '../FavoriteButton';
import { LargeCardFace } from '../large/LargeCardFace';
import { stylesConfig } from '../large/largeCard.styles';
import { ServingsPrice } from '../ServingsPrice';

export const SkippedLargeCard = ({ price, numberOfServings, isReadyToEat, ...face }: SkippedCardProps) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('features.ProductCard');
  const { product, isAddon } = face.data;

  return (
    <CardFrame style={styles.container}>
      <LargeCardFace {...face} accessibilityHint={translateRaw('features.ProductCard.accessibility.skipped')}>
        <ServingsPrice
          isAddon={isAddon}
          numberOfServings={numberOfServings}
          totalPrice={price.totalPrice}
          strikethroughPrice={price.totalPriceBeforeDiscount}
          discountPercentage={price.totalDiscountPercentage}
        />
      </LargeCardFace>
      {isReadyToEat && <SkippedFavoriteButton product={product} style={styles.favorite} />}
    </CardFrame>
  );
};
