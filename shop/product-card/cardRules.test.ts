import { Nutrient, type ShoppableProductCardFragment } from '@graphql';
import { ImageProxy } from '../pictures-and-prices/ImageProxy';
import { getCloudinaryParams } from '../pictures-and-prices/image/getCloudinaryParams';
import { extractPath, getSource } from '../pictures-and-prices/image/getSource';
import { getProductSelectionPrice } from '../selection/getProductSelectionPrice';
import { getDurationText } from './elements/QuickInfo';
import { getShoppableProductQuickInfo } from './getShoppableProductQuickInfo';
import { selectCard } from './selection/selectCard';
import { fitSlots } from './tags/fitSlots';

type Item = ShoppableProductCardFragment;

describe('pictures', () => {
  it.each([
    ['recipes/a.jpg', undefined, '/tovalo_s3/recipes/a.jpg'],
    ['/recipes/a.jpg', undefined, '/tovalo_s3/recipes/a.jpg'],
    ['/images/a.jpg', ImageProxy.website, '/images/a.jpg'],
    ['//d1.cloudfront.example/300,200/image/b.png', undefined, '/tovalo_s3/image/b.png'],
    ['https://d1.cloudfront.example/300,200/image/b.png', ImageProxy.website, '/tovalo_s3/image/b.png'],
    ['https://cdn.korvane.example/images/a.jpg', undefined, '/tovalo_website/images/a.jpg'],
    ['https://elsewhere.example/x/a.jpg?v=2', undefined, '/x/a.jpg'],
  ])('finds %s (%s) at %s', (address, proxy, path) => {
    expect(extractPath(address, proxy)).toBe(path);
  });

  it('returns a text that is no address unchanged', () => {
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    expect(extractPath('https://')).toBe('https://');
  });

  it('writes only the transformations among the options, in their order', () => {
    const options = {
      quality: 80,
      alt: 'Soup',
      width: 72,
      flags: ['lossy', 'progressive'],
      dpr: '2.0',
      zoom: undefined,
    };
    expect(getCloudinaryParams(options)).toBe('q_80,w_72,fl_lossy,fl_progressive,dpr_2.0');
  });

  it('shows the fallback without an address, and a local picture as it is', () => {
    expect(getSource({ uri: '' }, 'https://media', 'w_72', 7)).toBe(7);
    expect(getSource(3, 'https://media', 'w_72')).toBe(3);
    expect(getSource({ uri: 'a.jpg', width: 5 }, 'https://media', 'w_72')).toEqual({
      uri: 'https://media/w_72/tovalo_s3/a.jpg',
    });
  });
});

it.each([
  ['the last one gets the rest', 300, [120, 100, 90], 'whole whole squeezed'],
  ['none comes after one that is cut', 300, [120, 100, 90, 50], 'whole whole squeezed hidden'],
  ['too little room is none', 300, [280, 60], 'whole hidden'],
  ['exactly as wide as the row', 300, [300], 'whole'],
  ['not measured yet', 300, [120, undefined, 90], 'whole whole whole'],
])('fits tags into a row: %s', (_, rowWidth, widths, fits) => {
  expect(fitSlots(rowWidth, widths).join(' ')).toBe(fits);
});

it.each([
  [{ minutes: 45 }, '45 min'],
  [{ hours: 1, minutes: 30 }, '1h 30min'],
  [{ hours: 2, minutes: 0 }, '2h'],
  [{ hours: null, minutes: null }, ''],
])('writes %j as "%s"', (duration, text) => {
  expect(getDurationText(duration, { translateRaw: (key) => (key.endsWith('hours') ? 'h' : 'min') })).toBe(text);
});

it('lists three facts of a meal at most, and only the time of an add-on', () => {
  const nutrient = (type: Nutrient) => ({ type, amount: 9 });
  const product = {
    totalTime: { minutes: 20 },
    nutrition: [Nutrient.Protein, Nutrient.Fat, Nutrient.Calories].map(nutrient),
  } as Item['product'];
  const list = (isAddon: boolean) =>
    getShoppableProductQuickInfo({ product, isAddon, servings: 2, textType: 'body-sm-regular' }).map(
      ({ type }) => type,
    );
  expect(list(false)).toEqual(['totalTime', 'protein', 'calories']);
  expect(list(true)).toEqual(['totalTime']);
});

describe('what a card shows of the box', () => {
  const price = (productId: string, unit: string, discountPercentage?: string) => ({
    productId,
    unitAmount: unit,
    baseUnitAmount: '1500',
    totalAmount: String(Number(unit) * 4),
    baseTotalAmount: '6000',
    discountPercentage,
  });
  const prices = [price('soup', '1200', '10'), price('soup-with-tofu', '900'), price('bread', '300', '5')];

  it('adds the prices of paired add-ons to that of the whole line, with one discount for the sum', () => {
    expect(getProductSelectionPrice('soup', ['bread', 'unknown'], false, prices)).toMatchObject({
      totalPrice: 6000,
      totalPriceBeforeDiscount: 12000,
      totalDiscountPercentage: 50,
      isPerServing: false,
    });
    expect(getProductSelectionPrice('soup', ['unknown'], false, prices)).toMatchObject({
      totalPrice: 1200,
      isPerServing: true,
    });
    expect(getProductSelectionPrice('soup', [], false, prices).totalDiscountPercentage).toBe(10);
    expect(getProductSelectionPrice('soup', [], true, undefined)).toMatchObject({ totalPrice: 0, unit: undefined });
  });

  it('names the unit only beside the price of a single unit', () => {
    const units = prices.map((each) => ({ ...each, unit: 'loaf' }));
    expect(getProductSelectionPrice('bread', [], false, units).unit).toBe('loaf');
    expect(getProductSelectionPrice('bread', [], true, units).unit).toBeUndefined();
  });

  it.each([
    ['already in the box for itself', { bread: 4 }, 4800 + 300],
    ['in the box for other meals too', { soup: 2, bread: 4 }, 4800 + 600],
    ['in the box for this meal alone', { soup: 4, bread: 4 }, 4800 + 1200],
  ])('charges a meal only for its own share of an add-on that is %s', (_, quantities, totalPrice) => {
    const lines = Object.entries(quantities).map(([id, quantity]) => ({ id, quantity, legacyCourseIndex: '' }));
    expect(getProductSelectionPrice('soup', ['bread'], false, prices, lines)).toMatchObject({ totalPrice });
  });

  const soup = {
    id: 'soup',
    isAddon: false,
    customization: { group: { variations: [{ id: 'soup-with-tofu', isAddon: false, product: {} }] } },
  } as Item;
  const select = (lines: Record<string, number>) =>
    selectCard(
      {
        selection: {
          selections: Object.entries(lines).map(([id, quantity]) => ({ id, quantity })),
          productAvailability: [
            { id: 'soup-with-tofu', state: 'Available' },
            { id: 'soup', state: 'SoldOut' },
          ],
          prices,
        } as never,
      },
      soup,
      ['soup', 'soup-with-tofu'],
      { isReadyToEat: false },
    );

  it.each([
    ['nothing', {}, { quantity: 0, totalPrice: 1200 }],
    ['a variation', { 'soup-with-tofu': 2 }, { selectedId: 'soup-with-tofu', quantity: 2, totalPrice: 900 }],
    [
      'both, of which the first line counts,',
      { soup: 1, 'soup-with-tofu': 3 },
      { selectedId: 'soup', quantity: 1, isSoldOut: true },
    ],
    ['a skipped subscription', { soup: 0 }, { quantity: 0, totalPrice: 1200 }],
  ])('with %s in the box', (_, lines, card) => {
    expect(select(lines as Record<string, number>)).toMatchObject({ isSoldOut: false, ...card });
  });
});
