/** In hundredths: 10000 percent is 100 %, a fixed 500 is 5.00 in the market's currency. */
export interface Budget {
  type: 'percent' | 'fixed';
  value: number;
}

/** "mealbox", "shipping", "addons", "freeAddons" or "premiumSurcharge" today; the wallet may learn others. */
type BenefitTarget = string;

export interface PromiseUnit {
  /** Counts from 1. */
  box: number | null;
  used: boolean | null;
  benefits: { id: string; applicableTo: BenefitTarget; budget?: Budget | null }[];
}

/** One grant: a voucher, a referral, a reward of the loyalty programme or of a partner. */
export interface WalletPromise {
  id: string;
  voucherCode: string | null;
  expirationDateTime: string | null;
  campaign: { type: string };
  source: string;
  type: string;
  /** Not limited to a number of boxes. */
  unlimited: boolean;
  units: PromiseUnit[] | null;
}

export interface BenefitDistribution {
  deliveries: {
    qvWeek: string;
    units: { promiseId: string; box: number | null; status: string; alternatives: unknown[] | null }[];
  }[];
  promises: WalletPromise[];
}

export interface DeliveryBenefits {
  delivery: {
    /** An alternative with the status "inactive" means that the unit can't be swapped. */
    units: { promiseId: string; box: number | null; alternatives: { status: string }[] | null }[];
  };
  promises: WalletPromise[];
}

export interface StandalonePromise {
  id: string;
  expirationDate: string | null;
  permanent: boolean;
  voucherCode: string;
  units:
    | {
        applicable: boolean;
        box: number;
        used: boolean;
        delivery: { deliveryDate: string; id: string } | null;
        benefits: {
          applicableTo: BenefitTarget;
          applicable: boolean;
          budget: Budget;
          value?: number;
          expectedValue?: number;
          usedValue?: number;
        }[];
      }[]
    | null;
}

export interface StandaloneWallet {
  promises: StandalonePromise[];
  useLegacyExperience?: boolean;
}
