import type { CountrySelectionParams } from '../onboarding/routes';

export enum ProfileStackRoutes {
  CountrySelection = 'CountrySelection',
  Profile = 'Profile',
  Webview = 'Webview',
}

interface WebviewParams {
  url: string;
  /** Shown in the header. */
  title?: string;
  /** Sent with the page's request. */
  headers?: Record<string, string>;
}

export type ProfileStackParamsList = {
  [ProfileStackRoutes.CountrySelection]: Pick<CountrySelectionParams, 'countryList'> | undefined;
  [ProfileStackRoutes.Profile]: { initialSelectedEndpointIndex?: number } | undefined;
  [ProfileStackRoutes.Webview]: WebviewParams;
};
