import { Brand, BrandCategory } from '@bridge/brands';
import { SystemCountry } from '@bridge/countries';
import { queryClient } from '@bridge/queryClient';
import { repositoryQueryKey } from '@bridge/repositories/keys';
import { renderHook } from '@testing-library/react-native';
import { useBrandCategory, useBrandedRenderer, useBrandedScreen } from './brandVariants';
import { findFeatureVariant } from './useFeatureVariant';

const setBrand = (brand: string) => queryClient.setQueryData(repositoryQueryKey('appConfig'), { brand, country: 'US' });

const Meals = () => null;
const Kits = () => null;
const Other = () => null;

it.each([
  ['korvane', BrandCategory.RTE],
  ['dunmoric', BrandCategory.WLMealKit],
  ['tovalo', BrandCategory.MealKit],
])('%s is of the category %s', (brand, category) => {
  setBrand(brand);
  expect(renderHook(useBrandCategory).result.current).toBe(category);
});

it.each([
  ['jub', '@libs/brand-variants | useBrandCategory | Brand "jub" not found in brandCategoryMap'],
  ['', '@libs/brand-variants | useBrandCategory | Brand not available in AppConfigDataAccess'],
])('fails for the brand "%s"', (brand, message) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  setBrand(brand);
  expect(() => renderHook(useBrandCategory)).toThrow(message);
});

it('walks categories in the order of a screen configuration, but in the fixed order for a branch', () => {
  setBrand('dunmoric');
  const config = { MealKit: Kits, WLMealKit: Meals, default: Other };
  expect(renderHook(() => useBrandedScreen({ config })).result.current).toEqual({ ScreenComponent: Kits, params: {} });

  const renderers = { MealKit: () => 'kit', WLMealKit: () => 'white label', default: () => 'other' };
  expect(renderHook(() => useBrandedRenderer(renderers)).result.current).toBe('white label');
});

it("lays a brand's own route parameters over the shared ones, and keeps them while nothing changes", () => {
  setBrand('tovalo');
  const options = {
    config: { tovalo: { component: Kits, overrideParams: { tab: 'own' } }, default: Other },
    globalParams: { tab: 'shared', week: 'W1' },
  };
  const { result, rerender } = renderHook(() => useBrandedScreen(options));
  const first = result.current;
  expect(first).toEqual({ ScreenComponent: Kits, params: { tab: 'own', week: 'W1' } });
  rerender({});
  expect(result.current.params).toBe(first.params);
});

it('chooses a variant by brand and market', () => {
  const variants = {
    default: { assets: 'default' },
    tovalo: { assets: 'own', supportedCountries: [SystemCountry.XB] },
    korvane: { assets: 'shared', supportedBrands: [Brand.tovalo] },
  };
  const choose = (brand: Brand, country: SystemCountry) => findFeatureVariant(variants, brand, country).assets;
  expect(choose(Brand.tovalo, SystemCountry.XB)).toBe('own');
  expect(choose(Brand.tovalo, SystemCountry.CA)).toBe('shared');
  expect(choose(Brand.jub, SystemCountry.CA)).toBe('default');
});
