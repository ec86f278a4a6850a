import { removeHostModule } from '@simulator/host/modules';
import '@simulator/testing/host';
import { useLocalStorage } from './localStorage';

it('lets screens go on where the host keeps nothing', () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const store = useLocalStorage();
  removeHostModule('SharedModulesLocalStorage');
  store.setObject('filters', { vegan: 1 });
  expect([store.getObject('filters'), store.getBoolean('seen')]).toEqual([undefined, undefined]);
  expect(report).toHaveBeenCalled();
});
