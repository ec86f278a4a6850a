import { getJson } from '../json';
import type { LocalizedParams } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';

/** What the referral programme offers a customer and the friends that the customer brings. */
export interface CreditConfiguration {
  /** The customer's reward, in major units of the market's currency. */
  reward_value: number;
  initiative: string;
  discount_code: string;
  metadata?: { segmentId?: string } | null;
  /** JSON text with the rules of the friend's discount. */
  discount_campaign_settings?: string | null;
}

interface ExtendedCreditConfiguration extends CreditConfiguration {
  credit_configuration_value: number;
  configuration_source: string;
  discount_voucher_code: string;
  segment_id?: string;
}

interface ConfigurationParams {
  customerUUID: string;
}

const getCreditConfiguration: Getter<ConfigurationParams & LocalizedParams, CreditConfiguration> = (
  { customerUUID, locale, systemCountry },
  queryKey,
  fetch,
) =>
  getJson(fetch, queryKey, `/referrals/v2/configuration/${customerUUID}`, {
    query: { locale, country: systemCountry },
  });

export const useGetCreditConfigurationV2 = <Selected = CreditConfiguration>(
  { customerUUID }: ConfigurationParams,
  options?: RestQueryOptions<CreditConfiguration, Selected>,
) => {
  const requestId = RequestIds['referrals.creditConfigurationV2'];
  return useRestQuery({ requestId, params: { customerUUID }, get: getCreditConfiguration }, options);
};

const extend = (configuration: CreditConfiguration): ExtendedCreditConfiguration => ({
  ...configuration,
  credit_configuration_value: configuration.reward_value,
  configuration_source: configuration.initiative,
  discount_voucher_code: configuration.discount_code,
  segment_id: configuration.metadata?.segmentId,
});

export const useGetCreditConfigurationV2ExtendedResult = (params: ConfigurationParams) =>
  useGetCreditConfigurationV2(params, { enabled: Boolean(params.customerUUID), select: extend }).data;
