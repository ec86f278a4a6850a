import { useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { act, renderHook } from '@testing-library/react-native';
import { useRequestedCategory } from './useRequestedCategory';

const [dinners, veggie, festive] = ['dinners', 'veggie', 'festive'].map((id) => ({
  id,
  name: id,
  itemCount: 9,
  subcategories: [],
})) as [never, never, never];

it('finds a category that only the week of the link has, and then leaves the choice to the customer', () => {
  const { getState } = useStorefrontStore;
  getState().setAvailableCategories([dinners, veggie]);
  renderHook(useRequestedCategory, { initialProps: { categoryId: 'festive' } });
  expect(getState().selectedCategory?.id).toBe('dinners');

  act(() => getState().setAvailableCategories([dinners, veggie, festive]));
  expect(getState().selectedCategory?.id).toBe('festive');

  act(() => getState().setSelectedCategory(veggie));
  act(() => getState().setAvailableCategories([dinners, veggie, festive]));
  expect(getState().selectedCategory?.id).toBe('veggie');
});
