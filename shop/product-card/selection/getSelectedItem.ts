import type { ShoppableProductCardFragment } from '@graphql';

type Item = ShoppableProductCardFragment;

/** The products that one card stands for: its own and the ways to customise it. */
export const getProductIds = ({ id, customization }: Item): string[] => [
  id,
  ...(customization?.group?.variations ?? []).flatMap((variation) => (variation ? [variation.id] : [])),
];

/** What the card shows: the variation that is in the box, else the product itself. */
export const getSelectedItem = (data: Item, idInBox?: string): Item => {
  if (!idInBox || idInBox === data.id) return data;
  const variation = data.customization?.group?.variations?.find((each) => each?.id === idInBox);
  if (!variation) return data;

  const { id, isAddon, product, customization } = variation;
  return {
    ...data,
    id,
    isAddon,
    product,
    customization:
      data.customization && customization
        ? {
            ...data.customization,
            title: customization.title,
            isDefault: customization.isDefault,
            ingredient: customization.ingredient,
          }
        : data.customization,
  };
};
