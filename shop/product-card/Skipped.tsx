import { assertNever } from '@app/typing/assertNever';
import { useShallow } from 'zustand/react/shallow';
import { getProductSelectionPrice } from '../selection/getProductSelectionPrice';
import { selectIsSoldOut, selectNumberOfServings } from '../selection/productInBox';
import { useMealSelection } from '../selection/useMealSelection';
import { getShoppableProductQuickInfo } from './getShoppableProductQuickInfo';
import { getShowTotalPrice } from './getShowTotalPrice';
import type { BrandProps, ProductCardProps } from './ProductCardData';
import { SkippedLargeCard } from './skipped/SkippedLargeCard';
import { SkippedSmallCard } from './skipped/SkippedSmallCard';
import { useProductLabel } from './useProductLabel';

/** The card of a product in a week without a box: to look at, not to buy. */
export const Skipped = ({
  size,
  data,
  handleAction,
  isReadyToEat,
  showTotalPrice = getShowTotalPrice(isReadyToEat, data),
}: ProductCardProps & BrandProps) => {
  const { id, isAddon, product } = data;
  const { isSoldOut, numberOfServings, ...price } = useMealSelection(
    useShallow((state) => ({
      isSoldOut: selectIsSoldOut(state, id),
      numberOfServings: selectNumberOfServings(state),
      ...getProductSelectionPrice(id, [], showTotalPrice, state.selection?.prices),
    })),
  );
  const textType = size === 'large' ? 'body-sm-regular' : 'body-xs-regular';

  const card = {
    data,
    price,
    numberOfServings,
    isReadyToEat,
    label: useProductLabel(product.label, isSoldOut),
    showImageDimmed: isSoldOut,
    quickInfoItems: isReadyToEat ? [] : getShoppableProductQuickInfo({ product, isAddon, textType }),
    openProductDetails: () => handleAction({ type: 'CARD_CLICKED', productId: id }),
  };
  switch (size) {
    case 'large':
      return <SkippedLargeCard {...card} />;
    case 'small':
      return <SkippedSmallCard {...card} />;
    default:
      return assertNever(size);
  }
};
