import type { ShoppableProductCardFragment } from '@graphql';
import { pictureOf } from './editMocks';

type Pairing = NonNullable<NonNullable<ShoppableProductCardFragment['pairings']>['pair']>[number];

const pairing = (id: string, quantity: number, dish: string, name: string): Pairing => ({
  title: name,
  quantity,
  product: { id, isAddon: true, product: { id, name, image: pictureOf(dish) } },
});

export const pairingMocks: Pairing[] = [
  pairing('pairing-1', 1, 'garlic-bread', 'Garlic Bread'),
  pairing('pairing-2', 2, 'maple-granola', 'Maple Granola'),
];
