/*
 * Translates the form's parameters into the props of a Skipped or an Edit card for one sample.
 * Actions on the card are only written to the debug console.
 */
import { BrandCategory } from '@bridge/brands';
import type { ShoppableProductCardFragment } from '@graphql';
import { Edit } from '@shop/product-card/Edit';
import type { CardAction } from '@shop/product-card/ProductCardData';
import { Skipped } from '@shop/product-card/Skipped';
import { type CardParameters, isPaired } from './cardParameters';
import { pairingMocks } from './editMocks';

const pairings = { headline: 'Goes well with', pair: pairingMocks };

const handleAction = (action: CardAction) => console.debug('Card action:', action);

interface Props {
  item: ShoppableProductCardFragment;
  parameters: CardParameters;
}

export const PreviewCard = ({ item, parameters }: Props) => {
  const { variant, size, brandCategory, customizationAndPairing, showTotalPrice } = parameters;
  const card = {
    size,
    handleAction,
    isReadyToEat: brandCategory === BrandCategory.RTE,
    showTotalPrice: showTotalPrice || undefined,
  };
  // Everything except SKIPPED ends up as an Edit card, LOADING included, so CardVariants handles
  // LOADING before it gets here. Pairings are added to a copy, which leaves the shared sample
  // unchanged.
  return variant === 'SKIPPED' ? (
    <Skipped {...card} data={item} />
  ) : (
    <Edit {...card} data={{ ...item, pairings: isPaired(customizationAndPairing) ? pairings : undefined }} />
  );
};
