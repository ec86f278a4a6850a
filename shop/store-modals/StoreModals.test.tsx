import { withWidgetEntryProvider } from '@app/providers/withEntryProvider';
import { registerView } from '@app/registration/registerRoot';
import { UpdateCartErrorType } from '@graphql';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, screen, waitFor } from '@testing-library/react-native';
import { seamlessInterception } from '../selection/interceptions';
import { createCart } from '../selection/testCart';
import { useDiscardModalStore } from '../selection/useDiscardModalStore';
import { useMealSelection } from '../selection/useMealSelection';
import { StoreModals } from './StoreModals';
import { useUnskipConfirmationDrawer } from './useUnskipConfirmationDrawer';

registerView('StoreModals', () => withWidgetEntryProvider(StoreModals));

const mountModals = () => renderRoot('StoreModalsView', { customer: 'active' });
const selection = () => useMealSelection.getState();
const getLines = () =>
  Object.fromEntries(selection().selection?.selections.map((line) => [line.id, line.quantity]) ?? []);

beforeEach(() => {
  for (const level of ['debug', 'log'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
});

it('asks before a sold-out product leaves the box, and takes a dismissal for a no', async () => {
  const { user } = await mountModals();
  const productAvailability = [{ id: 'soup', state: 'SoldOut' as const }];
  act(() => selection().overrideSelection(createCart([{ id: 'soup', quantity: 2 }], { productAvailability })));

  for (const [answer, left] of [
    ['sold-out-dialog-secondary-cta-button', 2],
    ['sold-out-dialog-overlay', 2],
    ['sold-out-dialog-primary-cta-button', 1],
  ] as const) {
    await act(async () => void selection().onDecreaseProduct('soup'));
    await user.press(screen.getByTestId(answer));
    expect(getLines()).toEqual({ soup: left });
    expect(screen.queryByText('Are you sure?')).toBeNull();
  }
});

it('lets only adults have alcohol, and asks them once', async () => {
  const { user } = await mountModals();
  act(() => selection().overrideSelection(createCart([])));

  await act(async () => void selection().onAddProduct('wine', true));
  await user.press(screen.getByRole('button', { name: 'No I am not 18' }));
  expect(getLines()).toEqual({});
  await act(async () => void selection().onAddProduct('wine', true));
  await user.press(screen.getByRole('button', { name: 'Yes I am 18+' }));
  await act(async () => void selection().onAddProduct('wine', true));
  expect(getLines()).toEqual({ wine: 2 });
});

it.each([
  [3, /select one more meal/, 'Keep 3 meals this week'],
  [2, /select more meals/, 'Keep 2 meals this week'],
  [1, /select more meals/, 'Keep 1 meal this week'],
])('asks who leaves a plan of 4 with %d meals whether that is meant', async (meals, subtitle, accept) => {
  const { user } = await mountModals();
  const cart = createCart([{ id: 'meal', quantity: meals }]);
  act(() => {
    selection().overrideSelection({ ...cart, config: { ...cart.config, mealsSize: 4 } });
    selection().setSeamlessDowngraded(true);
  });
  const answers: string[] = [];
  const ask = () =>
    act(async () => {
      seamlessInterception(selection().seamlessDowngraded).then(
        () => answers.push('keep'),
        () => answers.push('add'),
      );
    });

  await ask();
  expect(screen.getByText(subtitle)).toBeOnTheScreen();
  await user.press(screen.getByTestId('seamless-modal-close-button'));
  await ask();
  await user.press(screen.getByRole('button', { name: accept }));
  await ask();
  expect(answers).toEqual(['add', 'keep', 'keep']);
  expect(screen.queryByTestId('seamless-modal-title')).toBeNull();
});

it('lets the customer go on choosing, or brings back the last selection that was big enough', async () => {
  const { user, host } = await mountModals();
  const lastGood = createCart([{ id: 'meal', quantity: 2 }]);
  const { show, setLastAboveMinimumSelection } = useDiscardModalStore.getState();
  act(() => {
    selection().overrideSelection(createCart([{ id: 'meal', quantity: 1 }]));
    selection().setErrors([{ type: UpdateCartErrorType.BelowMinimum }]);
    setLastAboveMinimumSelection(lastGood);
    show();
  });
  expect(screen.getByText('Your subscription includes 2 meals.')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Select 1 more meal' }));
  expect(getLines()).toEqual({ meal: 1 });

  act(show);
  await user.press(screen.getByRole('button', { name: 'Discard changes' }));
  expect(selection()).toMatchObject({ selection: lastGood, errors: [], wasSelectionChanged: false });
  expect(screen.queryByTestId('discard-dialog-title')).toBeNull();

  const read = (argument?: object) => (argument as { defaultParams: Record<string, string> }).defaultParams.eventAction;
  const DISPLAY = 'exitMealChoice|popUp|display';
  await waitFor(() =>
    expect(host.tracked.map(({ argument }) => read(argument))).toEqual([
      DISPLAY,
      'exitMealChoice|popUp|keepEditing',
      DISPLAY,
      'cancel',
    ]),
  );
});

it('confirms an unskipped week and leads on from there', async () => {
  const { user } = await mountModals();
  const actions = { onViewCart: jest.fn(), onKeepShopping: jest.fn() };
  act(() =>
    useUnskipConfirmationDrawer.getState().show({ deliveryDate: 'Dec 20', cutOffDate: 'Fri Dec 18', ...actions }),
  );
  expect(screen.getByText('Sweet! You unskipped your Dec 20 delivery.')).toBeOnTheScreen();
  expect(screen.getByText(/before Fri Dec 18\./)).toBeOnTheScreen();

  await user.press(screen.getByRole('button', { name: 'View cart' }));
  expect(actions.onViewCart).toHaveBeenCalledTimes(1);
  expect(actions.onKeepShopping).not.toHaveBeenCalled();
  expect(useUnskipConfirmationDrawer.getState().isVisible).toBe(false);
});
