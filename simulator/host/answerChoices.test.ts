/*
 * Checks that the simulated host answers drawer events with the choice in force when the event is
 * sent, and that a choice which claims a change really makes it. It asks each drawer before and
 * after choosing, then looks at the gateway's delivery.
 */
import { BenefitsDrawerScreens, NavigationDataAccess } from '@bridge/repositories/nativeNavigation';
import { getCustomer } from '../gateway/customers';
import { findDelivery, findNextEditable } from '../gateway/deliveries';
import { host } from '../testing/host';

const { openBenefitsDrawer, openEditDeliveryDrawer } = NavigationDataAccess.events;

it('answers as chosen at that moment, and does what it says', async () => {
  // The host and the lookup below must use the same name, or the last check would look at another
  // customer's delivery.
  host.signIn('active~choices');
  const customer = getCustomer('active~choices');
  const week = findNextEditable(customer)?.week as string;
  const delivery = { subscriptionId: '1', week };
  const benefits = { ...delivery, screenName: BenefitsDrawerScreens.Cart };

  // Nothing is chosen yet, so the first answer listed for the event counts.
  expect(await openBenefitsDrawer(benefits)).toEqual({ result: 'DrawerClosed' });
  host.chooseAnswer('openBenefitsDrawer', 'benefits updated');
  expect(await openBenefitsDrawer(benefits)).toEqual({ result: 'BenefitsUpdated' });

  expect(await openEditDeliveryDrawer(delivery)).toEqual({ result: 'Cancelled', isOneOff: false });
  host.chooseAnswer('openEditDeliveryDrawer', 'rescheduled');
  expect(await openEditDeliveryDrawer(delivery)).toEqual({ result: 'DeliveryRescheduled', isOneOff: true });
  // The delivery is read only after the drawer has answered, because rescheduling goes through the
  // gateway first.
  const { date, defaultDate } = findDelivery(customer, week) ?? {};
  expect(date).not.toBe(defaultDate);
});
