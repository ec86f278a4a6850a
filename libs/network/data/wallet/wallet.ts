import { invalidateRequest, runGuarded } from '../invalidation';
import { getJson, JSON_HEADERS, postJson } from '../json';
import { type LocalizedParams, marketQuery } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';
import { postBenefitsResponseMock } from './postBenefitsResponseMock';
import type { BenefitDistribution, DeliveryBenefits, StandaloneWallet } from './types';

interface WalletDelivery {
  qvWeek: string;
  state: string;
  cutoffDateTime: string;
}

interface LegacyVoucher {
  legacyVoucherCode?: string | null;
  legacyVoucherShippedDiscountedBoxes?: number | null;
}

interface BenefitDistributionParams extends LegacyVoucher {
  deliveries: { delivery: WalletDelivery; selections: { mealboxHandle: string } }[];
  planId: string;
  subscriptionId: string;
}

export const postBenefitDistribution: Getter<BenefitDistributionParams & LocalizedParams, BenefitDistribution> = (
  { deliveries, planId, subscriptionId, systemCountry, locale, ...voucher },
  queryKey,
  fetch,
) =>
  postJson(fetch, queryKey, '/customer-wallet/v2/benefit-distribution', {
    query: { subscription: subscriptionId },
    data: {
      deliveries,
      planId,
      legacyVoucherCode: voucher.legacyVoucherCode ?? null,
      legacyVoucherShippedDiscountedBoxes: voucher.legacyVoucherShippedDiscountedBoxes ?? null,
      systemCountry,
      locale,
    },
  });

/** With `isMocked` the request still runs, and its answer is replaced by a fixed one. */
export const useBenefitDistribution = <Selected = BenefitDistribution>(
  params: BenefitDistributionParams,
  options?: RestQueryOptions<BenefitDistribution, Selected>,
  isMocked = false,
) => {
  const requestId = RequestIds['customer-wallet.benefitDistribution'];
  const result = useRestQuery({ requestId, params, get: postBenefitDistribution }, options);
  const select = options?.select ?? ((data) => data as Selected);
  return isMocked ? { ...result, data: select(postBenefitsResponseMock) } : result;
};

interface DeliveryBenefitsParams extends LegacyVoucher {
  customerPlanId: string;
  subscriptionId: string;
  externalPartnerBenefits?: boolean;
  delivery: WalletDelivery;
  selections: { mealboxHandle: string };
  /** Further fields go into the body as they are. */
  [field: string]: unknown;
}

const postDeliveryBenefits: Getter<DeliveryBenefitsParams & LocalizedParams, DeliveryBenefits> = (
  { customerPlanId, subscriptionId, externalPartnerBenefits = true, ...body },
  queryKey,
  fetch,
) =>
  postJson(fetch, queryKey, '/customer-wallet/v2/delivery-benefits', {
    query: { subscription: subscriptionId, externalPartnerBenefits },
    data: {
      ...body,
      planId: customerPlanId,
      legacyVoucherCode: body.legacyVoucherCode ?? null,
      legacyVoucherShippedDiscountedBoxes: body.legacyVoucherShippedDiscountedBoxes ?? null,
    },
  });

export const useDeliveryBenefits = <Selected = DeliveryBenefits>(
  params: DeliveryBenefitsParams,
  options?: RestQueryOptions<DeliveryBenefits, Selected>,
) =>
  useRestQuery(
    { requestId: RequestIds['customer-wallet.deliveryBenefits'], params, get: postDeliveryBenefits },
    options,
  );

interface StandaloneWalletParams extends LegacyVoucher {
  customerPlanId: string;
  subscriptionId: string;
  include?: string | null;
  defaultProductSKU?: string | null;
}

export const getStandaloneWallet: Getter<StandaloneWalletParams & LocalizedParams, StandaloneWallet> = (
  params,
  queryKey,
  fetch,
) =>
  getJson(fetch, queryKey, '/customer-wallet/v1/standalone', {
    headers: JSON_HEADERS,
    query: {
      ...marketQuery(params),
      customerPlanID: params.customerPlanId,
      subscription: params.subscriptionId,
      include: params.include || undefined,
      legacyVoucherCode: params.legacyVoucherCode || undefined,
      defaultProductSKU: params.defaultProductSKU || undefined,
      legacyVoucherShippedDiscountedBoxes: params.legacyVoucherShippedDiscountedBoxes || undefined,
    },
  });

export const useStandaloneWallet = <Selected = StandaloneWallet>(
  params: StandaloneWalletParams,
  options?: RestQueryOptions<StandaloneWallet, Selected>,
) =>
  useRestQuery(
    { requestId: RequestIds['customer-wallet.standaloneWallet'], params, get: getStandaloneWallet },
    options,
  );

const invalidateDeliveryBenefits = () => invalidateRequest(RequestIds['customer-wallet.deliveryBenefits']);
const invalidateBenefitDistribution = () => invalidateRequest(RequestIds['customer-wallet.benefitDistribution']);
const invalidateStandaloneWallet = () => invalidateRequest(RequestIds['customer-wallet.standaloneWallet']);

const walletCacheInvalidation = {
  invalidateDeliveryBenefits,
  invalidateBenefitDistribution,
  invalidateStandaloneWallet,
  invalidateAllWalletQueries: () =>
    runGuarded('Failed to invalidate wallet cache:', [
      invalidateDeliveryBenefits,
      invalidateBenefitDistribution,
      invalidateStandaloneWallet,
    ]),
};

export const useWalletCacheInvalidation = () => walletCacheInvalidation;
