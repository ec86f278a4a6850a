import { Brand } from '../../bridge/brands';
import { rootOpenings } from '../../simulator/phone/rootOpenings';
import { test } from './test';

for (const root of Object.keys(rootOpenings)) {
  test(`${root} opens in a meal-kit and a ready-to-eat brand`, async ({ open }) => {
    for (const brand of [Brand.tovalo, Brand.korvane]) await open(root, { brand });
  });
}
