import { readTranslationFile } from '@libs/i18n/readTranslationFile';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { getCallToAction } from './getCallToAction';

type Situation = Parameters<typeof getCallToAction>[0];

const { Storefront, Upsell, Cart, ProductDetails } = StoreStackRoutes;
const texts = readTranslationFile('korvane/en-US')?.store ?? {};
const nothingSpecial: Situation = {
  screen: Storefront,
  isSkippedWeek: false,
  isBelowMinimum: false,
  mealsNeededToReachMinimum: 0,
  isUpsellNext: false,
  isReadyToEat: false,
  hasItemCountChanged: false,
};

it.each<[string, Partial<Situation>]>([
  ['Unskip week', { isSkippedWeek: true, isBelowMinimum: true, screen: Upsell, isReadyToEat: true }],
  ['Select {{number}} more meals', { isBelowMinimum: true, mealsNeededToReachMinimum: 3, screen: Cart }],
  ['Select {{number}} more meal', { isBelowMinimum: true, mealsNeededToReachMinimum: 1 }],
  ['Continue', { isUpsellNext: true }],
  ['Continue', { isUpsellNext: true, screen: Cart }],
  ['All done!', {}],
  ['All done!', { screen: Cart }],
  ['Review Order', { screen: Upsell, isReadyToEat: true, hasItemCountChanged: true }],
  ['Skip', { screen: Upsell }],
  ['All done!', { screen: Upsell, hasItemCountChanged: true }],
  ['Continue', { screen: ProductDetails }],
])('says "%s" for %j', (text, situation) => {
  expect(texts[getCallToAction({ ...nothingSpecial, ...situation }).key]).toBe(text);
});
