import { withWidgetEntryProvider } from '@app/providers/withEntryProvider';
import { registerView } from '@app/registration/registerRoot';
import { useLocalStorage } from '@bridge/localStorage';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { AnalyticsWrapper } from '@shop/analytics/AnalyticsWrapper';
import { FilterChoiceEnum } from '@shop/storefront/StoreFilter';
import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { renderRoot } from '@simulator/testing/renderRoot';
import { act, screen, waitFor } from '@testing-library/react-native';
import { FilterListContainer } from './FilterListContainer';

const Row = (props: { itemsCount: number; isLoading: boolean }) => (
  <AnalyticsWrapper defaultParams={{ tribe: Tribe.ShoppingExperience, screenName: 'Store' }}>
    <FilterListContainer {...props} />
  </AnalyticsWrapper>
);
registerView('FilterRow', () => withWidgetEntryProvider(Row));

const dinners = { id: 'dinners', name: 'Dinners', itemCount: 40, subcategories: [] };
const subcategories = ['drinks', 'desserts', 'bread'].map((id) => ({ id, name: id, itemCount: 3 }));
const diet = {
  title: 'Diet',
  type: 'diet',
  choice: FilterChoiceEnum.Multi,
  options: ['quick', 'vegan'].map((type) => ({ title: type, type })),
};
const getChips = () =>
  screen.getAllByTestId(/^tag-/).flatMap(({ props }) => (props.accessibilityLabel ? [props.accessibilityLabel] : []));

const openRow = async (category: typeof dinners) => {
  const root = await renderRoot('FilterRowView', { customer: 'active', props: { itemsCount: 40, isLoading: false } });
  act(() => {
    useStorefrontStore.getState().setAvailableFilters([diet]);
    useStorefrontStore.getState().setSelectedCategory(category);
  });
  const getEvents = (name: RegExp) =>
    root.host.tracked
      .map(({ argument }) => argument as unknown as { defaultParams: Record<string, string>; parameters: object })
      .filter(({ defaultParams }) => name.test(`${defaultParams?.eventName}`));
  return { ...root, getEvents };
};

beforeEach(() => {
  for (const level of ['debug', 'log'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  useLocalStorage().setObject('dynamic-config', { 'diet;quick': 2, 'diet;vegan': 1 });
});

it('reports what a chip brought once the listing has followed it', async () => {
  const { user, getEvents } = await openRow(dinners);
  await user.press(screen.getByTestId('tag-vegan'));
  expect(getChips()).toEqual(['vegan', 'quick']);
  await waitFor(() => expect(useStorefrontStore.getState().selectedFilterIds).toHaveLength(1));
  await waitFor(() =>
    expect(getEvents(/_(Click|LoadResults)$/)).toMatchObject([
      { defaultParams: { eventName: 'ShoppingActionsExposedFilter_Click' } },
      {
        defaultParams: { eventName: 'ShoppingActionsFilterDrawer_LoadResults' },
        parameters: { results_number: 40, filter_value_1: 'vegan', filter_group_1: 'diet' },
      },
    ]),
  );
  expect(useLocalStorage().getObject('dynamic-config')).toEqual({ 'diet;quick': 2, 'diet;vegan': 2 });
});

it('browses the add-on market by one subcategory at a time, or by none', async () => {
  const { user } = await openRow({ ...dinners, id: 'market', subcategories: subcategories as never });
  const getSelected = () => useStorefrontStore.getState().selectedSubcategory?.id;
  await user.press(screen.getByTestId('tag-desserts'));
  expect([getSelected(), ...getChips()]).toEqual(['desserts', 'desserts', 'drinks', 'bread']);
  await user.press(screen.getByTestId('tag-bread'));
  expect(getSelected()).toBe('bread');
  await user.press(screen.getByTestId('tag-bread'));
  expect(getSelected()).toBeUndefined();
});

it('says so where a category has no filters', async () => {
  await openRow(dinners);
  expect(screen.getByTestId('tag-quick')).toBeOnTheScreen();
  act(() => useStorefrontStore.getState().setAvailableCategories([{ ...dinners, isFiltersDisabled: true }]));
  expect(screen.getByText('No further filters available for this category')).toBeOnTheScreen();
  expect(screen.queryByTestId('tag-quick')).toBeNull();
});
