/*
 * Connects one product card to the meal selection store and hands the result to the large or the
 * small layout. `selectCard` picks the selected id and the numbers from the store, then
 * `getSelectedItem` looks that item up in `data`. The pairings, the label and the press action all
 * follow this item.
 */
import { assertNever } from '@app/typing/assertNever';
import { useShallow } from 'zustand/react/shallow';
import { selectPairedIds } from '../selection/productInBox';
import { useMealSelection } from '../selection/useMealSelection';
import type { EditCardProps } from './EditCardProps';
import { EditLargeCard } from './large/EditLargeCard';
import type { BrandProps, ProductCardProps } from './ProductCardData';
import { getProductIds, getSelectedItem, selectCard } from './selection/selectCard';
import { EditSmallCard } from './small/EditSmallCard';
import { useProductLabel } from './useProductLabel';

/** The card of a product that can be put into the week's box. It redraws when something changes that it shows. */
export const Edit = ({ size, data, handleAction, isReadyToEat, showTotalPrice }: ProductCardProps & BrandProps) => {
  const productIds = getProductIds(data);
  // `useShallow` compares the picked fields one by one, so a new object with equal values causes
  // no redraw. Fields not named here gather in `price`.
  const { selectedId, quantity, productSku, isSoldOut, numberOfServings, ...price } = useMealSelection(
    useShallow((state) => selectCard(state, data, productIds, { isReadyToEat, showTotalPrice })),
  );
  const item = getSelectedItem(data, selectedId);
  const pairingIds = useMealSelection(useShallow((state) => selectPairedIds(state, item.id)));
  // A sold-out product with 1 in the box keeps its full picture; with 0 it is dimmed.
  const showImageDimmed = isSoldOut && quantity === 0;
  const label = useProductLabel(item.product.label, showImageDimmed);

  const card: EditCardProps = {
    data: item,
    productIds,
    pairingIds,
    quantity,
    isSoldOut,
    productSku,
    price,
    numberOfServings,
    label,
    showImageDimmed,
    isReadyToEat,
    isSubscribable: item.isAddon && item.isSubscribable,
    openProductDetails: () => handleAction({ type: 'CARD_CLICKED', productId: item.id }),
  };
  switch (size) {
    case 'large':
      return <EditLargeCard {...card} />;
    case 'small':
      return <EditSmallCard {...card} />;
    default:
      return assertNever(size);
  }
};
