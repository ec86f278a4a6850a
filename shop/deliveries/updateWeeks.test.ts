import { selectAllFromInitialStoreData } from '../storefront/selectAllFromInitialStoreData';
import { updateWeeks } from './updateWeeks';

const dates = { deliveryDate: '2027-01-06', cutOffDate: '2027-01-01' };
const UPCOMING = { type: 'DeliveryStateUpcoming' };
const PAUSED = { type: 'DeliveryStatePaused' };

const read = (node: object) => {
  const delivery = { week: '2027-W01', dates, state: UPCOMING, flags: { isMealChoiceEnabled: false } };
  const { weeks } = selectAllFromInitialStoreData({ processedDeliveryList: [delivery] } as never, 'en-US');
  const updateWeekItem = jest.fn();
  const deliveryEdges = [{ node: { id: delivery.week, dates, state: UPCOMING, ...node } }] as never;
  const updated = updateWeeks({ deliveryEdges, availableWeeks: weeks, updateWeekItem, locale: 'en-US' });
  return { updated, updateWeekItem, week: weeks[0] };
};

it('leaves a week as it is whose delivery is the same', () => {
  const { updated, updateWeekItem, week } = read({ dates: { ...dates } });
  expect(updated).toBe(week);
  expect(week).toMatchObject({ deliveryDate: 'Jan 06', isEditable: false });
  expect(updateWeekItem).not.toHaveBeenCalled();
});

it.each([
  ['was moved', { dates: { ...dates, deliveryDate: '2027-01-07' } }, 'Jan 7', false, true],
  ['was skipped', { state: PAUSED }, 'Jan 6', true, false],
])('rewrites a week that %s', (_, node, deliveryDate, isSkipped, isEditable) => {
  const { updated, updateWeekItem } = read(node);
  expect(updated).toMatchObject({ deliveryDate, cutOffDate: 'Jan 1', isSkipped, isEditable });
  expect(updateWeekItem).toHaveBeenCalledWith('2027-W01', updated);
});
