/*
 * Checks which facts selectQuickInfo picks for a product and in what order. Each case gives a
 * product, whether it is ready to eat, and the expected sections, while the wanted sections stay
 * the same.
 */
import { Nutrient, type ShoppableProductDetailsFragment } from '@graphql';
import { type QuickInfoSection, selectQuickInfo } from './quickInfoSections';

const all: QuickInfoSection[] = ['totalTime', 'calories', 'protein', 'pricePerVolume', 'difficulty'];

/**
 * The given fields replace the defaults whole, not merged: totalTime { hours: 1 } leaves no 30
 * minutes behind. By default there is no price and 0 protein, so those two sections drop out.
 */
const createProduct = (product: object, price?: object) =>
  ({
    isAddon: false,
    price,
    product: {
      difficulty: 2,
      totalTime: { minutes: 30 },
      nutrition: [
        { type: Nutrient.Calories, amount: 640 },
        { type: Nutrient.Protein, amount: 0 },
      ],
      ...product,
    },
  }) as ShoppableProductDetailsFragment;

// The last case has something for all five sections, so difficulty, the last in the wanted order,
// is the one cut off.
it.each<[string, ShoppableProductDetailsFragment, boolean, QuickInfoSection[]]>([
  ['leaves out what the product lacks', createProduct({}), false, ['totalTime', 'calories', 'difficulty']],
  ['tells no time of a ready meal', createProduct({}), true, ['calories', 'difficulty']],
  [
    'takes one minute for no time',
    createProduct({ totalTime: { hours: 0, minutes: 1 } }),
    false,
    ['calories', 'difficulty'],
  ],
  [
    'counts a price by volume as soon as the field is there',
    createProduct({ totalTime: { hours: 1 } }, { pricePerVolume: null }),
    false,
    ['totalTime', 'calories', 'pricePerVolume', 'difficulty'],
  ],
  [
    'stops after four',
    createProduct(
      {
        nutrition: [
          { type: Nutrient.Calories, amount: 1 },
          { type: Nutrient.Protein, amount: 1 },
        ],
      },
      { pricePerVolume: null },
    ),
    false,
    ['totalTime', 'calories', 'protein', 'pricePerVolume'],
  ],
])('%s', (_, shown, isReadyToEat, expected) => {
  expect(selectQuickInfo(shown, all, isReadyToEat)).toEqual(expected);
});
