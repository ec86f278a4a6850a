import { describeChoice } from './useDrawerTracking';

it.each([
  ['base', [], '', ''],
  ['salmon', [], 'salmon', 'Recipe Customization'],
  ['base', ['bread', 'wine'], 'bread,wine', 'Add-on Pairing'],
  ['salmon', ['bread', 'wine'], 'bread,wine,salmon', 'Both'],
])('describes the choice of %s with %j for events', (chosenId, addOnIds, customizedId, itemSelected) => {
  expect(describeChoice({ baseId: 'base', chosenId, addOnIds })).toEqual({
    customized_recipe_id: customizedId,
    item_selected: itemSelected,
  });
});
