import type { ShoppableProductDetailsFragment } from '@graphql';
import { productDetails } from '@graphql/fixtures/productDetails';
import { getProductDetailsData } from './getProductDetailsData';

const menu = productDetails.customer?.plans?.[0]?.items?.[0]?.selectedDelivery?.edges[0]?.node?.menu;
const tacos = menu?.product as ShoppableProductDetailsFragment;
const shrimp = tacos.customization?.group.variations[1];

const listVariations = (shown: ShoppableProductDetailsFragment | undefined) =>
  shown?.customization?.group.variations.map(({ id }) => id);

it('shows a chosen variation in place of the product, which leads the list of variations', () => {
  const delivered = listVariations(tacos) ?? [];
  const shown = getProductDetailsData(tacos, tacos.id, String(shrimp?.id));
  expect(shown).toMatchObject({ id: shrimp?.id, product: { name: 'Shrimp Tacos' }, pairings: tacos.pairings });
  expect(listVariations(shown)).toEqual([tacos.id, ...delivered]);
  expect(getProductDetailsData(tacos, tacos.id, tacos.id)).toMatchObject({ id: tacos.id, product: tacos.product });
  expect(getProductDetailsData(tacos, tacos.id, 'unknown')).toMatchObject({ id: tacos.id });
});

it('leaves an add-on, and a meal without variations, unchanged', () => {
  const addOn = { ...tacos, isAddon: true };
  expect(getProductDetailsData(addOn, tacos.id, String(shrimp?.id))).toEqual(addOn);
  const plain = { ...tacos, customization: { isDefault: true, group: { headline: '', variations: [] } } };
  expect(getProductDetailsData(plain, tacos.id, tacos.id)).toEqual(plain);
  expect(getProductDetailsData(undefined, tacos.id, tacos.id)).toBeUndefined();
});
