import { resetCustomerStores } from '@app/sign-out/onSignOut';
import { TOGGLE_FILTER_DEBOUNCE_MS } from './createFilterSlice';
import { FilterChoiceEnum } from './StoreFilter';
import { useStorefrontStore } from './useStorefrontStore';
import type { WeekItem } from './WeekItem';

const week = (id: string, deliveryDay = 'Wed') => ({ id, deliveryDay }) as WeekItem;
const category = (id: string) => ({
  id,
  name: id,
  itemCount: 1,
  subcategories: [{ id: `${id}-1`, name: '', itemCount: 1 }],
});
const [market, dinners, breakfast] = ['market', 'dinners', 'breakfast'].map(category) as [
  ReturnType<typeof category>,
  ReturnType<typeof category>,
  ReturnType<typeof category>,
];
const option = (typeId: string, optionId: string) => ({ typeId, optionId });

const store = () => useStorefrontStore.getState();

beforeEach(() => store().resetStore());

describe('weeks', () => {
  it.each([
    ['the preferred one', ['W1', 'W2'], 'W2', 'W2'],
    ['the first one when the preferred one is not listed', ['W1', 'W2'], 'W9', 'W1'],
    ['none of an empty list', [], 'W1', undefined],
  ])('opens %s', (_, ids, preferred, expected) => {
    store().initializeWeeks(
      ids.map((id) => week(id)),
      preferred,
    );
    expect(store()).toMatchObject({ selectedWeekId: expected });
    expect(store().selectedWeekItem?.id).toBe(expected);
  });

  it('keeps the chosen week when the list is filled again, and follows its changes', () => {
    store().initializeWeeks([week('W1'), week('W2')], 'W2');
    store().initializeWeeks([week('W1'), week('W2', 'Thu')], 'W1');
    expect(store().selectedWeekItem).toEqual(week('W2', 'Thu'));

    store().updateWeekItem('W2', week('W2', 'Fri'));
    store().updateWeekItem('W1', week('W1', 'Sat'));
    expect(store().availableWeeks).toEqual([week('W1', 'Sat'), week('W2', 'Fri')]);
    expect(store().selectedWeekItem).toEqual(week('W2', 'Fri'));
  });

  it('starts each week at the dinners, without filters', () => {
    store().initializeNavigationData({ categories: [market, breakfast, dinners], selectedCategoryId: 'market' });
    store().setSelectedWeek(week('W3'));
    expect(store()).toMatchObject({ selectedCategory: dinners, availableSubcategories: dinners.subcategories });

    store().setAvailableCategories([breakfast]);
    store().setSelectedWeek(week('W4'));
    expect(store().selectedCategory).toBeUndefined();
  });
});

it('opens the first category that is not the market, unless one was asked for or chosen', () => {
  store().setAvailableCategories([market]);
  expect(store().selectedCategory).toBeUndefined();
  store().setAvailableCategories([market, breakfast, dinners]);
  expect(store().selectedCategory).toBe(breakfast);
  store().initializeNavigationData({ categories: [market, dinners], selectedCategoryId: 'unknown' });
  expect(store().selectedCategory).toBe(breakfast);
  store().setSelectedCategoryFromId('market', 'market-1');
  expect(store()).toMatchObject({ selectedCategory: market, selectedSubcategory: market.subcategories[0] });
});

describe('filters', () => {
  const onAdd = jest.fn();
  const toggle = (typeId: string, optionId: string) => store().toggleFilterSelection(typeId, optionId, onAdd);
  const options: [] = [];

  beforeEach(() => {
    jest.useFakeTimers();
    onAdd.mockClear();
    store().setAvailableFilters([
      { title: 'Sort by', type: 'sort-by', choice: FilterChoiceEnum.Single, options },
      { title: 'Protein', type: 'protein', choice: FilterChoiceEnum.Multi, options },
    ]);
  });
  afterEach(() => jest.useRealTimers());

  it('takes one option of a single choice and any of a multiple one, and takes back what is tapped again', () => {
    toggle('sort-by', 'quick');
    toggle('protein', 'beef');
    toggle('protein', 'fish');
    expect(toggle('sort-by', 'cheap')).toEqual([
      option('protein', 'beef'),
      option('protein', 'fish'),
      option('sort-by', 'cheap'),
    ]);
    expect(toggle('sort-by', 'cheap')).toEqual([option('protein', 'beef'), option('protein', 'fish')]);
    expect(toggle('unknown', 'beef')).toHaveLength(2);
    expect(onAdd.mock.calls.map(([, optionId]) => optionId)).toEqual(['quick', 'beef', 'fish', 'cheap']);
  });

  it('writes a burst of taps once, after the last one', () => {
    const onChange = jest.fn();
    const stop = useStorefrontStore.subscribe(onChange);
    for (const optionId of ['beef', 'fish', 'pork']) {
      jest.advanceTimersByTime(TOGGLE_FILTER_DEBOUNCE_MS - 1);
      toggle('protein', optionId);
    }
    expect(onChange).not.toHaveBeenCalled();
    jest.advanceTimersByTime(TOGGLE_FILTER_DEBOUNCE_MS);
    expect(onChange).toHaveBeenCalledTimes(1);
    expect(store().selectedFilterIds).toHaveLength(3);
    stop();
  });

  it.each([
    ['the filters are cleared', () => store().clearFilters()],
    ['another week is chosen', () => store().setSelectedWeek(week('W2'))],
    ['the customer signs out', resetCustomerStores],
  ])('forgets a waiting tap when %s', (_, change) => {
    toggle('protein', 'beef');
    change();
    jest.advanceTimersByTime(TOGGLE_FILTER_DEBOUNCE_MS);
    expect(store().selectedFilterIds).toEqual([]);
  });
});
