import type { ShoppableProductCardFragment } from '@graphql';
import { pictureOf } from './editMocks';

type Pairing = NonNullable<NonNullable<ShoppableProductCardFragment['pairings']>['pair']>[number];

const pairing = (id: string, quantity: number, productId: string, name: string): Pairing => ({
  title: name,
  quantity,
  product: { id, isAddon: true, product: { id: productId, name, image: pictureOf(productId) } },
});

export const pairingMocks: Pairing[] = [
  pairing('pairing-1', 1, 'garlic-bread', 'Garlic Bread'),
  pairing('pairing-2', 2, 'maple-granola', 'Maple Granola'),
];
