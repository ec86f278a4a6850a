import type { ShoppableProductCardFragment } from '@graphql';
import type { CustomizationAndPairing } from './cardParameters';
import { pairingMocks } from './pairingMocks';

type Item = ShoppableProductCardFragment;

const group = { headline: 'Choose your protein' };
const ingredient = { name: 'Salmon' };

export const isPaired = (choice: CustomizationAndPairing) => choice.endsWith('paired');
export const isCustomized = (choice: CustomizationAndPairing) => choice.startsWith('customized');

export const getVariationId = ({ id }: Pick<Item, 'id'>) => `${id}-with-salmon`;

/** The product with what a customer could change about it. */
export const withOptions = (item: Item, choice: CustomizationAndPairing): Item => {
  const variation = {
    id: getVariationId(item),
    isAddon: item.isAddon,
    product: item.product,
    customization: { title: 'Salmon', isDefault: false, ingredient, group },
  };
  return {
    ...item,
    pairings: isPaired(choice) ? { headline: 'Goes well with', pair: pairingMocks } : undefined,
    customization:
      choice === '' || choice === 'paired'
        ? undefined
        : {
            title: 'Original',
            isDefault: !choice.includes('icon_only'),
            ingredient,
            group: { ...group, variations: [variation] },
          },
  };
};
