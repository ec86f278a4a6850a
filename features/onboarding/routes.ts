import type { Locale, SystemCountry } from '@bridge/countries';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

export enum OnboardingStackRoutes {
  CountrySelection = 'CountrySelection',
  WelcomeCarousel = 'WelcomeCarousel',
}

/** A market in one of its languages; the locale identifies it. */
export interface CountryListItem {
  country: SystemCountry;
  locale: Locale;
}

/** What the host hands over under the name of the country selection. */
export interface CountrySelectionParams {
  countryList?: CountryListItem[];
  screenPresentation?: NativeStackNavigationOptions['presentation'];
}

export type OnboardingStackParamsList = Record<OnboardingStackRoutes, CountrySelectionParams | undefined>;
