import { useCustomerInfo } from '../customer/customerInfo';
import { type CreditConfiguration, useGetCreditConfigurationV2ExtendedResult } from './creditConfiguration';

interface RoundOptions {
  decimals?: number;
  isCents?: boolean;
  /** Gives a text with exactly that many decimals. */
  useString?: boolean;
  /** Drops the zeros at the end of the text's fraction. */
  cutZeros?: boolean;
}

export function priceRound(value: number, options: RoundOptions & { useString: true }): string;
export function priceRound(value: number, options?: RoundOptions & { useString?: false }): number;
export function priceRound(
  value: number,
  { decimals = 2, isCents = false, useString = false, cutZeros = false }: RoundOptions = {},
): number | string {
  const factor = 10 ** decimals;
  const rounded = Math.round((isCents ? value / 100 : value) * factor) / factor;
  if (!useString) return rounded;
  const text = rounded.toFixed(decimals);
  return cutZeros && decimals > 0 ? text.replace(/\.?0+$/, '') : text;
}

interface CampaignSettings {
  discount_rule?: { box_rule?: Record<string, { discount_value?: number | string | null }> };
}

const calculateFriendDiscount = (settings: string | null | undefined): number => {
  if (!settings) return 0;
  try {
    const rules = (JSON.parse(settings) as CampaignSettings | null)?.discount_rule?.box_rule ?? {};
    const cents = Object.values(rules).reduce((sum, rule) => sum + Number(rule.discount_value || 0), 0);
    return priceRound(cents, { isCents: true });
  } catch (error) {
    console.error('Error parsing friend discount settings:', error);
    return 0;
  }
};

/** What a referred friend saves over all boxes, in major units of the market's currency. */
export const useCalculateFriendDiscount = (configuration?: CreditConfiguration | null): number =>
  calculateFriendDiscount(configuration?.discount_campaign_settings);

/** What a customer gets for inviting friends, and what these save, in major units. 0 also while it isn't known. */
export const useReferralOffer = () => {
  const { data: customerUUID = '' } = useCustomerInfo({}, { select: ({ uuid }) => uuid });
  const configuration = useGetCreditConfigurationV2ExtendedResult({ customerUUID });
  return { credit: configuration?.reward_value ?? 0, friendDiscount: useCalculateFriendDiscount(configuration) };
};
