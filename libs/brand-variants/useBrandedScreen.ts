import type { ComponentType } from 'react';
import { useMemo } from 'react';
import { type ByBrand, isInCategory } from './brandCategoryMap';
import { useKnownBrand } from './useKnownBrand';

type RouteParams = Record<string, unknown>;

// biome-ignore lint/suspicious/noExplicitAny: each screen states its own properties.
type Screen = ComponentType<any>;

/** A screen, or a screen with route parameters that only this brand adds. */
type BrandedScreen = Screen | { component: Screen; overrideParams?: RouteParams };

interface Options {
  config: ByBrand<BrandedScreen>;
  globalParams?: RouteParams;
}

export const extractComponentAndParams = (entry: BrandedScreen): { Component: Screen; overrideParams?: RouteParams } =>
  typeof entry === 'object' && 'component' in entry
    ? { Component: entry.component, overrideParams: entry.overrideParams }
    : { Component: entry as Screen };

/**
 * The screen of a route for the current brand. Categories count in the order of the caller's own configuration, unlike
 * elsewhere: a screen decides which of its layouts a brand of two categories gets.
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
