import { ProductSubscriptionStatus } from '@graphql';
import { subscriptionModalActionHandlers } from './subscriptionModalActionHandlers';
import { useAddonSubscriptionModal } from './useAddonSubscriptionModal';

const { Subscribed, Skipped, NotSubscribed } = ProductSubscriptionStatus;
const productId = 'granola';

const press = (button: 'plus' | 'minus', subscriptionStatus?: ProductSubscriptionStatus, selectedQuantity = 1) => {
  const addonSubscriptionModal = useAddonSubscriptionModal.getState();
  addonSubscriptionModal.hide();
  const handlers = subscriptionModalActionHandlers({
    subscriptionStatus,
    selectedQuantity,
    addonSubscriptionModal,
    productId,
  });
  const proceed = jest.fn();
  (button === 'plus' ? handlers.interceptIncreaseIfNeeded : handlers.interceptDecreaseIfNeeded)(proceed);
  return { hasProceeded: proceed.mock.calls.length === 1, drawer: useAddonSubscriptionModal.getState() };
};

it.each([
  ['plus', 1, 'SUBSCRIBE_OR_CHANGE_QUANTITY', 'INCREASE'],
  ['minus', 1, 'PAUSE', 'DECREASE'],
  ['minus', 3, 'SUBSCRIBE_OR_CHANGE_QUANTITY', 'DECREASE'],
] as const)('asks first at the %s of a subscribed add-on with %d in the box', (button, quantity, type, action) => {
  const { hasProceeded, drawer } = press(button, Subscribed, quantity);
  expect(hasProceeded).toBe(false);
  expect(drawer).toMatchObject({ isAddonSubscription: true, productId, type, action });
});

it.each([Skipped, NotSubscribed, undefined])('changes the box at once while the status is %s', (status) => {
  for (const button of ['plus', 'minus'] as const) {
    const { hasProceeded, drawer } = press(button, status);
    expect(hasProceeded).toBe(true);
    expect(drawer).toMatchObject({ isAddonSubscription: false, productId: null, action: undefined });
  }
});
