import { type ByBrand, getCategories } from './brandCategoryMap';
import { useKnownBrand } from './useKnownBrand';

/** Renders the branch of the current brand, of its first category that has one, or the default. */
export const useBrandedRenderer = <Result>(renderers: ByBrand<() => Result>): Result => {
  const brand = useKnownBrand('useBrandedRenderer');
  const category = getCategories(brand).find((candidate) => renderers[candidate]);
  const render = renderers[brand] ?? (category && renderers[category]) ?? renderers.default;
  return render();
};
