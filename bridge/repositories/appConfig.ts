import { Brand } from '../brands';
import { Locale, SystemCountry } from '../countries';
import { sendEvent, withPayload } from '../events';
import { settings } from '../settings';
import { APP_CONFIG_QUERY_KEY } from './keys';
import { createRepositoryQuery } from './repositoryQuery';

export interface AppConfig {
  baseUrl: string;
  country: SystemCountry;
  locale: Locale;
  artificialDelay: boolean;
  brand: Brand;
  qvPublicID?: string | number;
}

export enum ENVIRONMENT {
  PRODUCTION = 'production',
  STAGING = 'staging',
}

const initialState: AppConfig = {
  baseUrl: settings.gateway,
  country: SystemCountry.US,
  locale: Locale.enUS,
  artificialDelay: false,
  brand: Brand.tovalo,
};

const AppConfigEvents = { updateCountry: 'updateCountry', updateArtificialDelay: 'updateArtificialDelay' } as const;

const {
  fetch: fetchAppConfigRepository,
  useRecord,
  getRecord,
  peekRecord,
} = createRepositoryQuery<AppConfig>(APP_CONFIG_QUERY_KEY, initialState);

const getEnvironment = ({ baseUrl }: AppConfig) =>
  baseUrl?.includes('staging') ? ENVIRONMENT.STAGING : ENVIRONMENT.PRODUCTION;

export const AppConfigDataAccess = {
  repositoryKey: APP_CONFIG_QUERY_KEY,
  fetch: fetchAppConfigRepository,
  events: {
    AppConfigEvents,
    updateCountry: (entry: Pick<AppConfig, 'country' | 'locale'>) =>
      sendEvent(AppConfigEvents.updateCountry, withPayload(entry)),
    updateArtificialDelay: (isDelayed: boolean) =>
      sendEvent(AppConfigEvents.updateArtificialDelay, withPayload(isDelayed)),
  },
  queries: {
    useAppConfigState: () => useRecord(),
    useCurrentCountryState: () => useRecord(({ country, locale }) => ({ country, locale })),
    useBrandState: () => useRecord(({ brand }) => brand),
    useArtificialDelayState: () => useRecord(({ artificialDelay }) => artificialDelay),
    useQvPublicIDState: () => useRecord(({ qvPublicID }) => qvPublicID),
    useAppConfigDerivedENV: () => useRecord(getEnvironment),
    getBaseUrlFromQueryClient: async () => (await getRecord()).baseUrl,
    getBrandFromQueryClient: async () => (await getRecord()).brand,
    getCurrentLocale: async () => (await getRecord()).locale,
    /** The cached record, for code that must not ask the host. */
    peekAppConfig: peekRecord,
  },
};
