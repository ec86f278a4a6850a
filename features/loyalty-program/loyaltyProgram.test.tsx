import { Brand } from '@bridge/brands';
import { LoyaltyProgramModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { getLoyaltyOffer, PROGRAM_ID } from '@simulator/loyaltyStandings';
import { host } from '@simulator/testing/host';
import { renderRoot } from '@simulator/testing/renderRoot';
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { calculateAspectRatioHeight } from './opt-in/HeaderView';
import { calculateItemWidth } from './rewards/RewardsSectionView';
import { ProgramStructure } from './routes';

const LoyaltyOptIn = { ...getLoyaltyOffer(Brand.tovalo), programId: String(PROGRAM_ID) };

const ENROLLMENTS = '/loyalty/v2/programs/enrollments';
const JOIN = 'Join Tovalo Rewards';

const listEvents = () =>
  host.events.flatMap(({ name, argument }) => (/LoyaltyOptIn|optIn/.test(name) ? [[name, argument?.payload]] : []));
const listActions = () =>
  host.tracked.flatMap(({ argument }) => {
    const { eventName = '', eventAction } = (argument?.defaultParams ?? {}) as Record<string, string | undefined>;
    return eventName.startsWith('Achievements') ? [eventAction] : [];
  });

beforeEach(() => {
  for (const level of ['debug', 'log', 'info'] as const) jest.spyOn(console, level).mockImplementation();
});

it('joins after a failure, welcomes the customer, and is known everywhere from then on', async () => {
  host.flags[LoyaltyProgramModuleFeatureFlagKeys.LOYALTY_PROGRAM] = true;
  jest.spyOn(console, 'error').mockImplementation();
  const profile = await renderRoot('ProfileStack', { customer: 'new' });
  expect(await profile.findByLabelText('Box streak')).toHaveAccessibilityValue({ text: '0' });
  const { user, gateway, ...stack } = await renderRoot('LoyaltyProgramStack', {
    customer: 'new',
    props: { LoyaltyOptIn },
  });

  gateway.failOnce(ENROLLMENTS);
  const join = await stack.findByRole('button', { name: JOIN });
  await user.press(join);
  expect(await stack.findByText('Something went wrong! Please try again.')).toBeOnTheScreen();
  expect(listEvents()).toEqual([]);
  const countPosts = () =>
    gateway.requests.filter(({ method, path }) => method === 'POST' && path === ENROLLMENTS).length;
  const posts = countPosts();
  // A double tap.
  fireEvent.press(join);
  fireEvent.press(join);
  expect(await stack.findByText('Welcome to Tovalo Rewards!')).toBeOnTheScreen();
  expect(listEvents()).toEqual([['optInToLoyaltyProgram', '{"action":"joined"}']]);
  expect(countPosts()).toBe(posts + 1);
  expect(gateway.requests.findLast(({ method, path }) => method === 'POST' && path === ENROLLMENTS)?.body).toEqual({
    program_id: PROGRAM_ID,
    customer_plan_id: expect.any(String),
    sku: expect.any(String),
  });
  // The programme is no longer offered: what counts now is the membership.
  await waitFor(() => expect(profile.getByLabelText('Box streak')).toHaveAccessibilityValue({ text: '1' }));

  await user.press(stack.getByRole('button', { name: 'Get started' }));
  expect(listEvents().at(-1)).toEqual(['closeLoyaltyOptIn', '{"status":"success"}']);
  expect(listActions()).toEqual([
    'loyaltyProgramOnboardingInfo|display',
    'loyaltyProgramOnboardingInfo|click',
    'loyaltyProgramOnboardingInfo|click',
    'loyaltyProgramOnboardingInfo|click',
    'loyaltyProgramOnboardingConfirm|display',
    'loyaltyProgramOnboardingConfirm|click',
  ]);
});

it('welcomes who has joined already, where the answer was lost', async () => {
  const { user, gateway } = await renderRoot('LoyaltyProgramStack', { customer: 'new', props: { LoyaltyOptIn } });
  gateway.once(ENROLLMENTS, { lose: true });
  gateway.failOnce('/loyalty/v2/programs/opt-in');
  const join = await screen.findByRole('button', { name: JOIN });
  await user.press(join);
  expect(await screen.findByText('Something went wrong! Please try again.')).toBeOnTheScreen();
  await user.press(join);
  expect(await screen.findByText('Welcome to Tovalo Rewards!')).toBeOnTheScreen();
  expect(screen.queryByText('Something went wrong! Please try again.')).toBeNull();
  expect(listEvents()).toEqual([['optInToLoyaltyProgram', '{"action":"joined"}']]);
});

it('shows what the customer agrees to under the name of the link, and leaves without joining', async () => {
  const { user } = await renderRoot('LoyaltyProgramStack', { customer: 'new', props: { LoyaltyOptIn } });
  await user.press(await screen.findByRole('link', { name: 'Privacy Policy' }));
  expect((await screen.findByTestId('webview')).props.source).toEqual({ uri: LoyaltyOptIn.privacyPolicyUrl });
  expect(screen.getByRole('header', { name: 'Privacy Policy' })).toBeOnTheScreen();
  await user.press(screen.getAllByRole('button', { name: 'Close' }).at(-1) as never);
  await waitFor(() => expect(screen.queryByTestId('webview')).toBeNull());

  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(listEvents()).toEqual([['closeLoyaltyOptIn', '{"status":"cancelled"}']]);
});

it.each([
  [ProgramStructure.SAVINGS_BASED_REWARD_STRUCTURE, ['Free shipping', 'Discounts on add-ons'], 4],
  [ProgramStructure.FOOD_BASED_REWARD_STRUCTURE, ['Free shipping', 'Free breakfast'], 7],
])('lists the rewards of %s', async (programStructure, [first, last], count) => {
  await renderRoot('LoyaltyProgramStack', {
    customer: 'readyToEat',
    props: { LoyaltyOptIn: { ...LoyaltyOptIn, programStructure } },
  });
  const carousel = await screen.findByTestId('carousel');
  expect(carousel.props.data).toHaveLength(count);
  expect(carousel.props.data.at(0).title).toBe(first);
  expect(carousel.props.data.at(-1).title).toBe(last);
  expect(within(carousel).getByText(first as string)).toBeOnTheScreen();
});

it('lets guests read the offer, and tells them that they could not join', async () => {
  const { user } = await renderRoot('LoyaltyProgramStack');
  expect(await screen.findByText('Free shipping')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: JOIN }));
  expect(await screen.findByText('Something went wrong! Please try again.')).toBeOnTheScreen();
});

it('keeps the proportions of pictures and cards', () => {
  expect([400, 625, 700, Number.NaN].map(calculateItemWidth)).toEqual([320, 500, 500, 500]);
  expect(calculateAspectRatioHeight(300, 600, 400)).toBe(200);
  expect(() => calculateAspectRatioHeight(0, 0, 0)).toThrow('Screen width must be greater than 0');
  expect(() => calculateAspectRatioHeight(1, 1, 0)).toThrow('Image height must be greater than 0');
});
