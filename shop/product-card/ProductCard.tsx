import { assertNever } from '@app/typing/assertNever';
import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { View } from 'react-native';
import { Edit } from './Edit';
import { Loading } from './Loading';
import type { ProductCardData } from './ProductCardData';
import { Skipped } from './Skipped';

const Variant = ({ data: card }: { data: ProductCardData }) => {
  const isReadyToEat = useIsReadyToEat();
  switch (card.variant) {
    // Handed on one by one: a list makes a new `data` record with each of its redraws, and the cards needn't follow.
    case 'EDIT':
      return <Edit size={card.size} data={card.data} handleAction={card.handleAction} isReadyToEat={isReadyToEat} />;
    case 'SKIPPED':
      return <Skipped size={card.size} data={card.data} handleAction={card.handleAction} isReadyToEat={isReadyToEat} />;
    case 'LOADING':
      return <Loading size={card.size} animate={card.animate} />;
    default:
      return assertNever(card);
  }
};

/** A product of the week as the lists of all shopping screens show it. */
export const ProductCard = ({ data }: { data: ProductCardData }) => (
  <View testID="product-card-container">
    <Variant data={data} />
  </View>
);
