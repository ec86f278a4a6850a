import { Price } from '../../pictures-and-prices/Price';
import { selectPrice } from '../../selection/productInBox';
import { useMealSelection } from '../../selection/useMealSelection';

/** What a variation or add-on costs on top of the meal; nothing while the gateway has no price for it. */
export const CardPrice = ({ productId, isPerServing = false }: { productId: string; isPerServing?: boolean }) => {
  const price = useMealSelection((state) => selectPrice(state, productId));
  if (!price) return null;
  return (
    <Price
      price={Number(price.unitAmount)}
      strikethroughPrice={Number(price.baseUnitAmount)}
      discountPercentage={Number(price.discountPercentage)}
      isPerServing={isPerServing}
    />
  );
};
