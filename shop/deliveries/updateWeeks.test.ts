import { selectAllFromInitialStoreData } from '../storefront/selectAllFromInitialStoreData';
import { updateWeeks } from './updateWeeks';

it('leaves a week as it is whose delivery is the same', () => {
  const dates = { deliveryDate: '2027-01-06', cutOffDate: '2027-01-01' };
  const state = { type: 'DeliveryStateUpcoming' };
  const delivery = { week: '2027-W01', dates, state, flags: { isMealChoiceEnabled: false } };
  const { weeks } = selectAllFromInitialStoreData({ processedDeliveryList: [delivery] } as never, 'en-US');
  const answer = { node: { id: delivery.week, dates, state } };
  const updated = updateWeeks({
    deliveryEdges: [answer as never],
    availableWeeks: weeks,
    updateWeekItem: jest.fn(),
    locale: 'en-US',
  });
  expect(updated).toEqual(weeks[0]);
});
