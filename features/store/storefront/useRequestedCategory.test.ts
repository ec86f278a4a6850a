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

it('opens the category with its subcategory again in a store that starts anew', () => {
  const { getState } = useStorefrontStore;
  const drinks = { id: 'drinks', name: 'Drinks', itemCount: 3 };
  const market = { id: 'market', name: 'Market', itemCount: 9, subcategories: [drinks] };
  const fill = () =>
    getState().initializeNavigationData({ categories: [dinners, market], selectedCategoryId: 'market' });
  fill();
  renderHook(useRequestedCategory, { initialProps: { categoryId: 'market', preSelectedSubcategory: 'drinks' } });
  act(() => getState().resetStore());
  act(fill);
  expect(getState()).toMatchObject({ availableSubcategories: [drinks], selectedSubcategory: drinks });
});
