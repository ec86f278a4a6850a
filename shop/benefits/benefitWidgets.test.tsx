import { withNavigationEntryProvider } from '@app/providers/withEntryProvider';
import { registerStack } from '@app/registration/registerRoot';
import { queryClient } from '@bridge/queryClient';
import { BenefitsDrawerScreens } from '@bridge/repositories/nativeNavigation';
import type { AnalyticsEvent } from '@libs/observability/analytics/analyticsEvents';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { getCastMember } from '@simulator/cast';
import type { HostEvent } from '@simulator/host/createHost';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AnalyticsWrapper } from '../analytics/AnalyticsWrapper';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { BenefitsCarouselWidget } from './BenefitsCarouselWidget';
import { SingleBenefitWidget } from './SingleBenefitWidget';

const WEEK = '2027-W02';
const { subscriptionId, planId } = getCastMember('active');
const market = {
  id: 'market',
  name: 'Market',
  itemCount: 112,
  subcategories: [
    { id: 'desserts-snacks', name: 'Desserts', itemCount: 14 },
    { id: 'free-addon-category', name: 'Free for You', itemCount: 4 },
  ],
};

const Storefront = () => {
  const subcategory = useStorefrontStore(({ selectedSubcategory }) => selectedSubcategory?.id);
  return (
    <AnalyticsWrapper defaultParams={{ screenName: 'Store', tribe: 'Shopping Experience' as never }}>
      <BenefitsCarouselWidget subscriptionId={subscriptionId} week={WEEK} planId={planId} />
      <SingleBenefitWidget
        subscriptionId={subscriptionId}
        week={WEEK}
        planId={planId}
        categorySlug="market"
        subCategorySlug={subcategory}
        screenName="Store"
        drawerScreenName={BenefitsDrawerScreens.StoreFront}
      />
    </AnalyticsWrapper>
  );
};

const Stack = createNativeStackNavigator();
registerStack('Benefits', () =>
  withNavigationEntryProvider(() => (
    <Stack.Navigator>
      <Stack.Screen name="Storefront" component={Storefront} />
    </Stack.Navigator>
  )),
);

const openStorefront = async ({ isSkipped = false } = {}) => {
  const root = await renderRoot('BenefitsStack', { customer: `active~${expect.getState().currentTestName}` });
  act(() =>
    useStorefrontStore.setState({
      selectedWeekId: WEEK,
      selectedWeekItem: { isSkipped } as never,
      availableCategories: [market],
    }),
  );
  return root;
};

const describeEvent = ({ argument }: HostEvent) => {
  const { defaultParams, parameters } = argument as unknown as AnalyticsEvent;
  return [defaultParams.eventName, parameters.benefit_id, parameters.ui_benefit_offer_type].join(' ');
};

beforeEach(() => {
  for (const level of ['debug', 'log', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
});

it('lead to where they can be spent, and are fresh after the host changed them', async () => {
  const { user, host, gateway } = await openStorefront();
  await user.press(await screen.findByRole('button', { name: 'Rewards Free Desserts & Snacks - Select' }));
  expect(useStorefrontStore.getState().selectedSubcategory?.id).toBe('desserts-snacks');
  expect(screen.getByText('Choose a free item')).toBeOnTheScreen();

  await user.press(screen.getByRole('button', { name: 'Free Add-on - Select' }));
  expect(await screen.findByText('Choose free add ons')).toBeOnTheScreen();

  host.answer('openBenefitsDrawer', { result: 'BenefitsUpdated' });
  const price = ['cart.price', 'of the order'];
  queryClient.setQueryData(price, {});
  const asked = gateway.requests.length;
  await user.press(screen.getByText('Swap benefits'));
  await waitFor(() =>
    expect(gateway.requests.slice(asked).map(({ path }) => path)).toContain('/customer-wallet/v2/delivery-benefits'),
  );
  expect(queryClient.getQueryState(price)?.isInvalidated).toBe(true);
  expect(host.events.at(-1)).toMatchObject({ name: 'openBenefitsDrawer' });

  const place = { categoryId: 'market', subcategoryId: 'desserts-snacks' };
  host.answer('openBenefitsDrawer', { result: 'NavigateToCategory', ...place });
  await user.press(screen.getByText('Swap benefits'));
  await waitFor(() => expect(useStorefrontStore.getState().selectedSubcategory?.id).toBe(place.subcategoryId));
});

it('are reported once as seen, and each time they are pressed', async () => {
  const { user, host } = await openStorefront();
  const list = await screen.findByTestId('benefits-carousel-flatlist');
  const viewableItems = list.props.data.map((item: object) => ({ item }));
  host.tracked.length = 0;
  for (const items of [viewableItems.slice(0, 1), viewableItems.slice(0, 2), viewableItems.slice(0, 1)]) {
    act(() => fireEvent(list, 'viewableItemsChanged', { viewableItems: items }));
  }
  await user.press(await screen.findByTestId('dessert'));
  expect(host.tracked.map(describeEvent)).toEqual([
    'Benefits_OfferDisplay thank-you-1 box-discounts',
    'Benefits_OfferDisplay dessert add-on discounts',
    'Benefits_OfferClick dessert add-on discounts',
  ]);
});

it('can not be swapped in a week without a box', async () => {
  await openStorefront({ isSkipped: true });
  expect(await screen.findByRole('button', { name: 'Rewards Free Desserts & Snacks - View menu' })).toBeOnTheScreen();
  expect(screen.queryByText('Swap benefits')).toBeNull();
  expect(screen.queryByText('Applied')).toBeNull();
});
