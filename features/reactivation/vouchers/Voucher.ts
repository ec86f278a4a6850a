import type { UserSawPriceParams } from '@shop/analytics/useUserSawPrice';

/** Where a voucher comes from, as the host's reactivation page is told. */
export enum VoucherSource {
  DEEPLINK = 'deeplink',
  STORED = 'stored',
  /** Offered by the company for the plan. */
  RVP = 'rvp',
  USER_INPUT = 'user_input',
}

export enum VoucherStatus {
  VALID = 'valid',
  INVALID = 'invalid',
  /** Not checked: the plan names no customer, or the gateway gave no answer. */
  PENDING = 'pending',
}

/** What the company says about a discount. Texts come in the customer's language. */
export interface DiscountInfo {
  discountCommunicationId: string;
  promoDetailsMessage?: string;
  shortPromoDetailsMessage?: string;
  discountAppliedMessage?: string;
  collapsedDiscountAppliedMessage?: string;
  collapsedDiscountAvailableMessage?: string;
}

/** What the plan costs with a voucher, in major units. */
export interface VoucherPriceInfo {
  initialPricePerServing: number;
  discountedPricePerServing: number;
  analyticsEventValues: Omit<UserSawPriceParams, 'widget' | 'journey' | 'zipCode' | 'voucher'>;
}

/** Never changed in place: screens and effects tell vouchers apart by their identity. */
export interface Voucher {
  /** As it was received, blanks included. */
  code: string;
  source: VoucherSource;
  status: VoucherStatus;
  discountInfo?: DiscountInfo;
  priceInfo?: VoucherPriceInfo;
}

export const isValid = (voucher?: Voucher): voucher is Voucher => voucher?.status === VoucherStatus.VALID;
