import { Brand } from '@bridge/brands';
import type { ScreenWidget } from '@shop/screen-configuration/screenConfiguration';
import type { StoreCategory } from '@shop/storefront/StoreCategory';
import { getActiveTabIndex, getCategoryTabs, getShownCategories } from '../categories/getCategoryTabs';
import { isInterjectingWidget, placeInterjectingWidgets } from './placeInterjectingWidgets';
import { collapseHeader } from './useAnimatedFlatListProps';

it.each([
  ['gives way to the list', 0, 40, 40],
  ['stops when only the sticky row is left', 90, 1000, 100],
  ['comes back with the first move up', 100, -10, 90],
  ['is not pulled beyond its place', 5, -40, 0],
])('the header %s', (_, offset, moved, expected) => {
  expect(collapseHeader(offset, moved, 100)).toBe(expected);
});

describe("the server's widgets", () => {
  const widget = (id: string, index?: number): ScreenWidget => ({
    id,
    displayType: 'merchandising-widget',
    ...(index !== undefined && { placement: { index } }),
    content: {},
  });
  it.each([
    ['stand before the products whose places they name', [widget('X', 2), widget('Y', 0)], 'YabXcd'],
    ['keep their order at one place', [widget('X', 1), widget('Y', 1)], 'aXYbcd'],
    ['come last when their place is beyond the end or unreadable', [widget('X', 9), widget('Y', -1)], 'abcdXY'],
    ['stay out without a place', [widget('X')], 'abcd'],
  ])('%s', (_, widgets, expected) => {
    const items = placeInterjectingWidgets(['a', 'b', 'c', 'd'], widgets.filter(isInterjectingWidget));
    expect(items.map((item) => (typeof item === 'string' ? item : item.id)).join('')).toBe(expected);
  });
});

describe('category tabs', () => {
  const category = (id: string, itemCount: number, unfilteredItemCount: number): StoreCategory => ({
    id,
    name: id,
    itemCount,
    unfilteredItemCount,
    subcategories: [],
  });
  const categories = [
    category('dinners', 4, 12),
    category('fish', 0, 3),
    category('seasonal', 0, 0),
    category('market', 9, 9),
  ];
  const beef = { typeId: 'protein', optionId: 'beef' };
  const quickest = { typeId: 'sort-by', optionId: 'quickest' };

  it.each([
    ['those that have products', Brand.tovalo, [], ['dinners', 'fish', 'market']],
    [
      'all with their counts under filters',
      Brand.tovalo,
      [beef],
      ['dinners (4)', 'fish (0)', 'seasonal (0)', 'market (9)'],
    ],
    ['all without counts when only sorted', Brand.tovalo, [quickest], ['dinners', 'fish', 'seasonal', 'market']],
    ['no add-ons at Korvane', Brand.korvane, [], ['dinners', 'fish']],
  ])('show %s', (_, brand, chosen, expected) => {
    const shown = getShownCategories(categories, chosen, brand);
    expect(getCategoryTabs(shown, chosen).map(({ title }) => title)).toEqual(expected);
    expect(getActiveTabIndex(shown, 'unknown')).toBe(0);
  });
});
