import type { Brand, BrandCategory } from '@bridge/brands';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import type { ComponentType } from 'react';
import { useMemo } from 'react';
import { type ByBrand, getCategories, isInCategory } from './brandCategoryMap';

/** The host's brand. Without one the calling hook fails, and the nearest error boundary shows its fallback. */
const useKnownBrand = (hook: string): Brand => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  if (!brand) throw new Error(`@libs/brand-variants | ${hook} | Brand not available in AppConfigDataAccess`);
  return brand;
};

/** Fails for a brand that belongs to no category. */
export const useBrandCategory = (): BrandCategory => {
  const brand = useKnownBrand('useBrandCategory');
  const [category] = getCategories(brand);
  if (!category) {
    throw new Error(`@libs/brand-variants | useBrandCategory | Brand "${brand}" not found in brandCategoryMap`);
  }
  return category;
};

/** Renders the branch of the current brand, of its first category that has one, or the default. */
export const useBrandedRenderer = <Result>(renderers: ByBrand<() => Result>): Result => {
  const brand = useKnownBrand('useBrandedRenderer');
  const category = getCategories(brand).find((candidate) => renderers[candidate]);
  const render = renderers[brand] ?? (category && renderers[category]) ?? renderers.default;
  return render();
};

type RouteParams = Record<string, unknown>;

// biome-ignore lint/suspicious/noExplicitAny: each screen states its own properties.
type Screen = ComponentType<any>;

/** A screen, or a screen with route parameters that only this brand adds. */
type BrandedScreen = Screen | { component: Screen; overrideParams?: RouteParams };

interface Options {
  config: ByBrand<BrandedScreen>;
  globalParams?: RouteParams;
}

const extractComponentAndParams = (entry: BrandedScreen): { Component: Screen; overrideParams?: RouteParams } =>
  typeof entry === 'object' && 'component' in entry
    ? { Component: entry.component, overrideParams: entry.overrideParams }
    : { Component: entry as Screen };

/**
 * The screen of a route for the current brand. A brand of two categories gets the one that stands first in `config`, and not
 * in `brandCategoryMap` as elsewhere.
 */
export const useBrandedScreen = ({ config, globalParams }: Options) => {
  const brand = useKnownBrand('useBrandedScreen');

  // Navigators compare a route's initial parameters by identity.
  return useMemo(() => {
    const category = Object.keys(config).find((key) => isInCategory(brand, key)) as keyof typeof config | undefined;
    const entry = config[brand] ?? (category && config[category]) ?? config.default;
    const { Component, overrideParams } = extractComponentAndParams(entry);
    return { ScreenComponent: Component, params: { ...globalParams, ...overrideParams } };
  }, [brand, config, globalParams]);
};
