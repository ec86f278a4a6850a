import { localStorage, useLocalStorage } from '@bridge/localStorage';
import { queryClient } from '@bridge/queryClient';
import { host } from '@simulator/testing/host';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { FilterItem } from './FilterItem';
import { useDynamicConfig } from './useDynamicConfig';
import { sortFiltersBySelectionOrder, useExposedFilters } from './useExposedFilters';

const KEY = 'dynamic-config';
const createFilter = (key: string): FilterItem => {
  const [type = '', option = ''] = key.split(';');
  return { type, option, title: option };
};
const offered = ['sort-by;recommended', 'main-protein;beef', 'diet;vegetarian', 'diet;quick'].map(createFilter);
const readCounts = () => useLocalStorage().getObject(KEY);
const renderExposed = () => renderHook(() => useExposedFilters(offered).map(({ option }) => option));

beforeEach(() => {
  localStorage.remove(KEY);
  host.content = {};
  queryClient.clear();
});

it.each([
  ['a new device', {}],
  ['one whose filters are gone from the menu', { 'diet;paleo': 7 }],
])("begins on %s with the company's choice and remembers it, as far as the week offers it", async (_, earlier) => {
  useLocalStorage().setObject(KEY, earlier);
  const keys = ['sort-by;recommended', 'diet;vegetarian', 'main-protein;pork', 'main-protein;beef'];
  const coldStart = keys.map((key, index) => ({ ...createFilter(key), position: index + 1 }));
  host.content = { tiravel_exposed_filter_cold_start: { cold_start_filters: coldStart.reverse() } };

  const { result } = renderExposed();
  await waitFor(() => expect(result.current).toEqual(['recommended', 'vegetarian', 'beef']));
  const chosen = { 'sort-by;recommended': 4, 'diet;vegetarian': 3, 'main-protein;beef': 2 };
  expect(readCounts()).toEqual({ ...earlier, ...chosen });
});

it('offers and counts nothing while the company has made no choice', async () => {
  const { result, rerender } = renderExposed();
  await act(async () => undefined);
  useDynamicConfig().increaseDynamicConfigItemCount('diet', 'quick');
  rerender({});
  expect(result.current).toEqual([]);
  expect(readCounts()).toBeUndefined();
});

it('ranks by what was added most, without what the week lacks', () => {
  useLocalStorage().setObject(KEY, { 'diet;vegetarian': 3, 'main-protein;beef': 2, 'diet;vegan': 7 });
  const { result, rerender } = renderExposed();
  expect(result.current).toEqual(['vegetarian', 'beef']);

  const { increaseDynamicConfigItemCount } = useDynamicConfig();
  for (const [type, option] of [...Array(2).fill(['main-protein', 'beef']), ['diet', 'quick']]) {
    increaseDynamicConfigItemCount(type, option);
  }
  rerender({});
  expect(result.current).toEqual(['beef', 'vegetarian', 'quick']);
});

it('shows what is chosen first, the latest choice leftmost, also when nobody else uses it', () => {
  const [recommended, beef, vegetarian, quick] = offered as [FilterItem, FilterItem, FilterItem, FilterItem];
  const selection = [beef, quick, createFilter('diet;vegan')].map(({ type, option }) => ({
    typeId: type,
    optionId: option,
  }));
  expect(sortFiltersBySelectionOrder([recommended, beef, vegetarian], offered, selection)).toEqual([
    quick,
    beef,
    recommended,
    vegetarian,
  ]);
});
