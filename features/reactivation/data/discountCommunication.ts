import { getJson } from '@libs/network/data/json';
import { type LocalizedParams, marketQuery } from '@libs/network/data/marketParams';
import type { Getter } from '@libs/network/data/useRestQuery';
import type { DiscountInfo } from '../vouchers/Voucher';

type Preset = Partial<
  Record<
    | 'reactivation_summary_message'
    | 'title_for_reactivation'
    | 'react_app_promo_banner'
    | 'unified_app_reactivation_promo_banner'
    | 'unified_app_reactivation_short_promo_message'
    | 'unified_app_reactivation_apply_discount_message',
    string
  >
>;

interface DiscountCommunication {
  discount_communication_id: string;
  /** The texts by the SKU of the box. */
  presets: Record<string, Preset | undefined>;
}

const transformDiscountCommunication = (
  { discount_communication_id, presets }: DiscountCommunication,
  sku: string,
): DiscountInfo => {
  const preset = presets[sku] ?? {};
  const summary = preset.reactivation_summary_message || preset.title_for_reactivation;
  return {
    discountCommunicationId: discount_communication_id,
    promoDetailsMessage: preset.unified_app_reactivation_promo_banner || summary,
    shortPromoDetailsMessage: preset.unified_app_reactivation_short_promo_message || summary,
    discountAppliedMessage: summary,
    collapsedDiscountAppliedMessage: preset.react_app_promo_banner || summary,
    collapsedDiscountAvailableMessage: preset.unified_app_reactivation_apply_discount_message,
  };
};

interface Params {
  voucher: string;
  skus: string;
  zipcode: string;
  qvPublicID?: string;
}

/** The texts about a voucher's discount on one box. */
export const getDiscountCommunication: Getter<Params & LocalizedParams, DiscountInfo> = async (
  params,
  queryKey,
  fetch,
) => {
  const path = `/price-presentation/v2/discount_communication/voucher/${encodeURIComponent(params.voucher)}`;
  const { skus, zipcode, qvPublicID } = params;
  const communication = await getJson<DiscountCommunication>(fetch, queryKey, path, {
    query: { ...marketQuery(params), skus, zipcode, qv_public_id: qvPublicID },
  });
  return transformDiscountCommunication(communication, skus);
};
