import type { CreditConfiguration } from './creditConfiguration';
import { priceRound } from './priceRound';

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
