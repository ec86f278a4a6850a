import { handleBenefitsAnswer } from './handleBenefitsAnswer';
import { type BenefitsAnswer, BenefitsDrawerResult } from './nativeNavigation';

const newer = { result: 'SomethingNewer' } as unknown as BenefitsAnswer;

it.each([
  [{ result: BenefitsDrawerResult.DeliveryUnskipped }, ['onDeliveryUnskipped']],
  [{ result: BenefitsDrawerResult.NavigateToCategory, categoryId: 'market' }, ['onNavigateToCategory']],
  [{ result: BenefitsDrawerResult.DrawerClosed }, ['onDrawerClosed']],
  [{ result: BenefitsDrawerResult.BenefitsUpdated }, ['onBenefitsUpdated']],
  [newer, []],
  [undefined, ['onDrawerClosed']],
])('follows %j, and completes after it', (answer, expected) => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  const called: string[] = [];
  const names = ['onDeliveryUnskipped', 'onNavigateToCategory', 'onDrawerClosed', 'onBenefitsUpdated', 'onSuccess'];
  handleBenefitsAnswer(answer, Object.fromEntries(names.map((name) => [name, () => called.push(name)])));
  expect(called).toEqual([...expected, 'onSuccess']);
});
