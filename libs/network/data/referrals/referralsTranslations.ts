import { useCustomerInfo } from '../customer/customerInfo';
import { getJson, JSON_HEADERS } from '../json';
import type { LocalizedParams } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';
import { useGetCreditConfigurationV2ExtendedResult } from './creditConfiguration';

interface TranslationsParams {
  segmentId: string;
}

type Translations = Record<string, string>;

export const getReferralTranslations: Getter<TranslationsParams & LocalizedParams, Translations> = (
  { segmentId, locale, systemCountry },
  queryKey,
  fetch,
) =>
  getJson(fetch, queryKey, '/referrals/translations', {
    headers: JSON_HEADERS,
    query: { locale, country: systemCountry, segmentId },
  });

export const useGetReferralsTranslations = (
  { segmentId }: TranslationsParams,
  options?: RestQueryOptions<Translations>,
) => {
  const requestId = RequestIds['referrals.translations'];
  return useRestQuery({ requestId, params: { segmentId }, get: getReferralTranslations }, options);
};

/** The referral service's texts for the customer's segment, one for each key; empty where the app's own text holds. */
export const useReferralsTranslations = (keys: readonly string[]): string[] => {
  const customerUUID = useCustomerInfo({}).data?.uuid ?? '';
  const configuration = useGetCreditConfigurationV2ExtendedResult({ customerUUID });
  const segmentId = configuration?.segment_id ?? '';
  const enabled = Boolean(customerUUID && segmentId && keys.length > 0);
  const { data: translations } = useGetReferralsTranslations({ segmentId }, { enabled });
  return keys.map((key) => translations?.[key] || '');
};
