import { Brand, REMOTE_BRANDS } from '@bridge/brands';
import { getRealCountryFromSystemCountry, Locale, SystemCountry } from '@bridge/countries';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';

const { useBrandState, useCurrentCountryState, useQvPublicIDState } = AppConfigDataAccess.queries;

export interface LocalizedParams {
  systemCountry: SystemCountry;
  locale: Locale;
}

/** The market and language that nearly every request carries; fixed defaults until the host has told them. */
export const useLocalizeParams = (): LocalizedParams => {
  const { data: market } = useCurrentCountryState();
  return { systemCountry: market?.country || SystemCountry.XA, locale: market?.locale || Locale.enUS };
};

/** The two as the gateway's query names them. */
export const marketQuery = ({ systemCountry, locale }: LocalizedParams) => ({ country: systemCountry, locale });

/** The brand and the real country under the codes of the company's other services. */
export const useBusinessDivisionParams = () => {
  const { data: brand } = useBrandState();
  const { systemCountry } = useLocalizeParams();
  return {
    brand: (brand && REMOTE_BRANDS[brand]) || REMOTE_BRANDS[Brand.korvane],
    regionCode: getRealCountryFromSystemCountry(systemCountry),
  };
};

export const useQvPublicIDParams = (): string | undefined => {
  const { data: publicId } = useQvPublicIDState();
  return publicId === undefined || publicId === null ? undefined : String(publicId);
};
