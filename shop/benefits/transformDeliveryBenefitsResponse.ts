import type { DeliveryBenefits, PromiseUnit, WalletPromise } from '@libs/network/data/wallet/types';
import type { WalletBenefit } from './WalletBenefit';

type DeliveryUnit = DeliveryBenefits['delivery']['units'][number];

const ALL = 10_000;

const hasFreeShipping = (benefits: PromiseUnit['benefits']) =>
  benefits.some(({ applicableTo }) => applicableTo === 'mealbox') &&
  benefits.some(
    ({ applicableTo, budget }) => applicableTo === 'shipping' && budget?.type === 'percent' && budget.value === ALL,
  );

const isSwappable = ({ alternatives }: DeliveryUnit) =>
  !!alternatives?.length && alternatives.every(({ status }) => status !== 'inactive');

const describeUnit = (deliveryUnit: DeliveryUnit, promise: WalletPromise, unit: PromiseUnit): WalletBenefit[] => {
  const benefits = unit.benefits.filter(Boolean);
  const shared = {
    campaignType: promise.campaign?.type,
    type: promise.type,
    voucherCode: promise.voucherCode,
    expirationDateTime: promise.expirationDateTime,
    source: promise.source,
    isSwappable: isSwappable(deliveryUnit),
    isUsed: !!unit.used,
    isUnlimited: promise.unlimited,
    hasFreeShipping: hasFreeShipping(benefits),
  };
  return benefits
    .filter(({ applicableTo }) => applicableTo !== 'shipping')
    .map(({ id, applicableTo, budget }) => ({
      ...shared,
      id,
      applicableTo,
      value: budget?.value ? budget.value / 100 : undefined,
      valueType: budget?.type,
      isApplied: applicableTo === 'mealbox',
    }));
};

/**
 * The benefits of a delivery in the wallet's order. A delivery names the boxes of promises that fall on it; what the
 * customer gets stands with the promises. Free shipping only marks the benefits beside it.
 */
export const transformDeliveryBenefitsResponse = (response?: Partial<DeliveryBenefits> | null): WalletBenefit[] => {
  const promises = response?.promises ?? [];
  return (response?.delivery?.units ?? []).flatMap((deliveryUnit) => {
    const promise = promises.find(({ id }) => id === deliveryUnit.promiseId);
    const unit = promise?.units?.find(({ box }) => box === deliveryUnit.box);
    return promise && unit?.benefits ? describeUnit(deliveryUnit, promise, unit) : [];
  });
};
