import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { registerStack } from '@app/registration/registerRoot';
import { GetCartForSelectedWeekDocument } from '@graphql';
import { graphQLClient } from '@libs/network/graphql/client';
import type { AnalyticsEvent } from '@libs/observability/analytics/analyticsEvents';
import type { HostEvent } from '@simulator/host/createHost';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, screen, waitFor } from '@testing-library/react-native';
import type { Selection } from '../selection/selectionState';
import { selectionsMapSelector } from '../selection/selectors';
import { useMealSelection } from '../selection/useMealSelection';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { AddonSubscriptionModal } from './AddonSubscriptionModal';
import { SubscriptionFooter } from './SubscriptionFooter';
import { subscriptionModalActionHandlers } from './subscriptionModalActionHandlers';
import { useAddonInBox } from './useAddonInBox';
import { AddonSubscriptionModalType, useAddonSubscriptionModal } from './useAddonSubscriptionModal';

const WEEK = '2027-W03';
const SMOOTHIES = `berry-smoothies.${WEEK}`;

const Shelf = () => {
  const { productSku } = useAddonInBox(SMOOTHIES);
  return (
    <>
      <SubscriptionFooter productId={SMOOTHIES} recipeId="berry-smoothies" productSku={productSku} />
      <AddonSubscriptionModal week={WEEK} />
    </>
  );
};
registerStack('Shelf', () => withNavigationEntryProvider(Shelf));

const getSmoothies = () => selectionsMapSelector(useMealSelection.getState())[SMOOTHIES];

const openShelf = async () => {
  const root = await renderRoot('ShelfStack', { customer: `active~${expect.getState().currentTestName}` });
  const { data } = await graphQLClient.query({
    query: GetCartForSelectedWeekDocument,
    variables: { selectedWeek: WEEK },
  });
  const cart = data?.customer?.plans?.[0]?.items?.[0]?.deliveries?.edges[0]?.node?.cart;
  act(() => {
    useMealSelection.getState().overrideSelection(cart as Selection);
    useStorefrontStore.setState({ selectedWeekItem: { deliveryDate: 'Jan 20' } as never });
  });
  return root;
};

const press = (button: 'plus' | 'minus') => {
  const line = getSmoothies();
  const { interceptIncreaseIfNeeded, interceptDecreaseIfNeeded } = subscriptionModalActionHandlers({
    productId: SMOOTHIES,
    selectedQuantity: line?.quantity ?? 0,
    subscriptionStatus: line?.subscription?.status,
    addonSubscriptionModal: useAddonSubscriptionModal.getState(),
  });
  act(() => (button === 'plus' ? interceptIncreaseIfNeeded : interceptDecreaseIfNeeded)(() => undefined));
};

const describeEvent = ({ argument }: HostEvent) => {
  const { defaultParams, parameters } = argument as unknown as AnalyticsEvent;
  const quantities = [parameters.from_quantity, parameters.to_quantity];
  return [defaultParams.eventAction, ...quantities.filter((quantity) => quantity !== undefined)].join(' ');
};

beforeEach(() => {
  for (const level of ['debug', 'log', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
});

it('subscribes, changes the quantity, skips, subscribes again and cancels', async () => {
  const { user, host } = await openShelf();
  const answer = async (name: string | RegExp) => user.press(await screen.findByRole('button', { name }));

  await user.press(screen.getByLabelText('Subscribe to this item'));
  expect(await screen.findByText('Wednesday, January 20, 2027', { exact: false })).toBeOnTheScreen();
  await user.press(screen.getByTestId('stepper-increment-button'));
  expect(screen.getByTestId('subscription-subtotal')).toHaveTextContent('$11.98');
  await answer('Subscribe');
  expect(getSmoothies()).toMatchObject({ quantity: 2, subscription: { quantity: 2, status: 'SUBSCRIBED' } });
  expect(await screen.findByText('Subscribed to 2 per box')).toBeOnTheScreen();

  press('plus');
  await answer(/Get +3 in this box only/);
  expect(getSmoothies()).toMatchObject({ quantity: 3, subscription: { quantity: 2, status: 'SUBSCRIBED' } });

  press('plus');
  await answer('Get 4 in every future box');
  expect(getSmoothies()).toMatchObject({ quantity: 4, subscription: { quantity: 4, status: 'SUBSCRIBED' } });

  await user.press(screen.getByLabelText('Subscribed to 4 per box'));
  await answer('Skip for this box only');
  expect(getSmoothies()).toMatchObject({ quantity: 0, subscription: { quantity: 4, status: 'SKIPPED' } });

  await user.press(screen.getByLabelText('Subscription skipped for this box'));
  await answer('Subscribe');
  expect(getSmoothies()).toMatchObject({ quantity: 1, subscription: { quantity: 1, status: 'SUBSCRIBED' } });

  press('minus');
  await answer('Unsubscribe from this item');
  expect(getSmoothies()).toMatchObject({ quantity: 0, subscription: { quantity: 0, status: 'NOT_SUBSCRIBED' } });

  expect(host.tracked.map(describeEvent)).toEqual([
    'AddPreselection',
    'EditQuantityPreselection 0 2',
    'EditQuantityPreselection 2 4',
    'RemovePreselection',
    'PausePreselection',
    'AddPreselection',
    'EditQuantityPreselection 0 1',
    'RemovePreselection',
    'CancelPreselection',
  ]);
});

it('opens the drawer in one of several mounted roots', async () => {
  const roots = [await openShelf(), await openShelf()];
  act(() =>
    useAddonSubscriptionModal.getState().show({ productId: SMOOTHIES, type: AddonSubscriptionModalType.PAUSE }),
  );
  const count = () =>
    roots.flatMap(({ queryAllByText }) => queryAllByText('Skip for this box only', { includeHiddenElements: true }))
      .length;
  await waitFor(() => expect(count()).toBeGreaterThan(0), { timeout: 5000 });
  expect(count()).toBe(1);
});
