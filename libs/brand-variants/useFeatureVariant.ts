/*
 * Chooses one variant of a feature by brand and market. The hook reads both from the app
 * configuration, throws while either is missing, and leaves the choice to a function without
 * hooks. That function tries the brand's own entry, then one that lists the brand as supported,
 * then the default.
 */
import type { Brand } from '@bridge/brands';
import type { SystemCountry } from '@bridge/countries';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import type { ComponentType } from 'react';

interface FeatureVariant<Assets, Props = Record<string, never>> {
  component?: ComponentType<Props>;
  assets: Assets;
  /** Absent or empty: every market. */
  supportedCountries?: readonly SystemCountry[];
  /** Further brands for which this variant may be chosen. */
  supportedBrands?: readonly Brand[];
}

export type FeatureVariants<Assets, Props = Record<string, never>> = {
  default: FeatureVariant<Assets, Props>;
} & { [Key in Brand]?: FeatureVariant<Assets, Props> };

export const findFeatureVariant = <Assets, Props>(
  variants: FeatureVariants<Assets, Props>,
  brand: Brand,
  country: SystemCountry,
): FeatureVariant<Assets, Props> => {
  const servesMarket = ({ supportedCountries }: FeatureVariant<Assets, Props>) =>
    !supportedCountries?.length || supportedCountries.includes(country);

  // An own entry that doesn't serve the country is passed over, and the search goes on among the
  // shared ones.
  const own = variants[brand];
  if (own && servesMarket(own)) return own;
  // Object.values keeps the order in which the variants are written, so the first match wins when
  // two of them list the brand.
  const shared = Object.values(variants).find(
    (variant) => variant.supportedBrands?.includes(brand) && servesMarket(variant),
  );
  // The default's countries aren't checked here, so every market gets an answer.
  return shared ?? variants.default;
};

/** The component and assets of a feature for the current brand and market. */
export const useFeatureVariant = <Assets, Props = Record<string, never>>({
  variants,
}: {
  variants: FeatureVariants<Assets, Props>;
}) => {
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const { data: market } = AppConfigDataAccess.queries.useCurrentCountryState();
  if (!brand || !market?.country) {
    throw new Error('@libs/brand-variants | useFeatureVariant | Brand or country not available in AppConfigDataAccess');
  }
  const { component: Component, assets } = findFeatureVariant(variants, brand, market.country);
  return { Component, assets };
};
