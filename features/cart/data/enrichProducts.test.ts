import type { CartProductFragment } from '@graphql';
import { createRowKeeper } from '@libs/network/graphql/createRowKeeper';
import { createCart } from '@shop/selection/testCart';
import type { EnrichedProductItem } from './EnrichedProductItem';
import { enrichProducts } from './enrichProducts';

const describe = (id: string, type: 'MealkitProduct' | 'AddonProduct') => ({
  id: `inner-${id}`,
  name: id,
  type,
  image: '',
  isAlcoholic: true,
});

const createNode = (id: string, more: object = {}) =>
  ({
    type: 'ShoppableProduct',
    id,
    isAddon: id.startsWith('addon'),
    product: describe(id, id.startsWith('addon') ? 'AddonProduct' : 'MealkitProduct'),
    ...more,
  }) as CartProductFragment;

const offering = (id: string) => ({
  pairings: {
    headline: '',
    pair: [{ title: id, product: { id, isAddon: false, product: describe(id, 'MealkitProduct') } }],
  },
});
const withVariations = (...ids: string[]) => ({
  customization: {
    isDefault: true,
    group: { variations: ids.map((id) => ({ id, isAddon: false, product: describe(id, 'MealkitProduct') })) },
  },
});

const menu = {
  edges: [
    createNode('meal-1', { ...offering('addon-bread'), ...withVariations('meal-1', 'meal-1-tofu', 'meal-1-beef') }),
    createNode('meal-2', offering('addon-bread')),
    createNode('meal-3', offering('addon-wine')),
    createNode('addon-bread'),
  ].map((node) => ({ node })),
};

it('lists each product in the box once, also one that several meals offer', () => {
  const cart = createCart([
    { id: 'meal-1', quantity: 0 },
    { id: 'meal-1-tofu' },
    { id: 'meal-1-beef' },
    { id: 'meal-2' },
    { id: 'meal-3' },
    { id: 'addon-bread', quantity: 2, pairedWith: ['meal-2', 'meal-1-tofu'] },
    { id: 'addon-wine' },
    { id: 'gone-from-the-menu' },
  ]);
  const rows = enrichProducts(menu, cart);

  expect(rows.map(({ product, mainItemId }) => [product.id, mainItemId])).toEqual([
    ['meal-2', 'meal-2'],
    ['meal-3', 'meal-3'],
    ['addon-bread', 'addon-bread'],
    ['meal-1-tofu', 'meal-1'],
    ['meal-1-beef', 'meal-1'],
    ['addon-wine', 'addon-wine'],
  ]);
  expect(rows[2]).toMatchObject({ selection: { quantity: 2 }, pairedNames: ['meal-2', 'meal-1-tofu'] });
  expect(rows[5]?.product).toMatchObject({ isAddon: true, product: { type: 'AddonProduct', isAlcoholic: false } });
  expect(enrichProducts(menu)).toEqual([]);
});

it('gives back the same row while it would look the same', () => {
  const keep = createRowKeeper<EnrichedProductItem>(({ product }) => product.id);
  const before = keep(enrichProducts(menu, createCart([{ id: 'meal-2' }, { id: 'meal-3' }])));
  const lines = [
    { id: 'meal-2', legacyProductSku: 'US-CBT-4-2-0' },
    { id: 'meal-3', quantity: 2 },
  ];
  const after = keep(enrichProducts(menu, createCart(lines)));
  expect(after[0]).toBe(before[0]);
  expect(after[1]).not.toBe(before[1]);
});
