import { describeChoice } from './useDrawerTracking';

it.each([
  ['base', [], '', ''],
  ['salmon', [], 'salmon', 'Recipe Customization'],
  ['base', ['bread', 'wine'], 'bread,wine', 'Add-on Pairing'],
  ['salmon', ['bread', 'wine'], 'bread,wine,salmon', 'Both'],
])('tells events of %s with %j', (chosenId, addOnIds, customizedId, itemSelected) => {
  expect(describeChoice({ baseId: 'base', chosenId, addOnIds })).toEqual({
    customized_recipe_id: customizedId,
    item_selected: itemSelected,
  });
});
