import type { CustomerPlan } from '@libs/network/data/customer/plans';
import { MARKET_CATEGORY } from '../navigation/storeLinks';

type PlanType = CustomerPlan['planType'];

interface NavigationAction {
  /** A category of the storefront, the add-on market, or the host's benefits drawer. */
  action: 'category' | 'upsell' | 'drawer';
  target?: string;
  subcategory?: string;
}

/** What benefits apply to, as far as the navigation knows it. */
export const BenefitTypeMapping = {
  addons: 'addons',
  freeAddons: 'freeAddons',
  premiumSurcharge: 'premiumSurcharge',
  mealbox: 'mealbox',
  shipping: 'shipping',
  externalProduct: 'externalProduct',
} as const;

type ApplicableType = keyof typeof BenefitTypeMapping;

export const FREE_ADDONS_SUBCATEGORY = { storefront: 'free-addon-category', market: 'freecategory2' } as const;
export const PREMIUM_CATEGORY = 'dinners-specials';

const drawer: NavigationAction = { action: 'drawer' };
const premium: NavigationAction = { action: 'category', target: PREMIUM_CATEGORY };

const mealkit: Partial<Record<ApplicableType, NavigationAction>> = {
  addons: { action: 'category', target: MARKET_CATEGORY },
  freeAddons: { action: 'category', target: MARKET_CATEGORY, subcategory: FREE_ADDONS_SUBCATEGORY.storefront },
  premiumSurcharge: premium,
  mealbox: drawer,
  externalProduct: drawer,
};

/** Ready-to-eat brands sell add-ons in a market of their own. */
const readyToEat: typeof mealkit = {
  ...mealkit,
  addons: { action: 'upsell', target: 'addons' },
  freeAddons: { action: 'upsell', target: 'addons', subcategory: FREE_ADDONS_SUBCATEGORY.market },
};

/** Where a tap on a benefit leads. What isn't listed opens the drawer. */
export const NAVIGATION_MAPPING: Record<PlanType, typeof mealkit> = {
  mealkit,
  rte: readyToEat,
  vms: readyToEat,
  prog_weightloss: readyToEat,
};

export const mapBenefitTypeToApplicableType = (applicableTo: string): ApplicableType | undefined =>
  (BenefitTypeMapping as Record<string, ApplicableType | undefined>)[applicableTo];

export const getNavigationAction = (planType: PlanType, applicableTo: string): NavigationAction => {
  const type = mapBenefitTypeToApplicableType(applicableTo);
  return (type && NAVIGATION_MAPPING[planType]?.[type]) || drawer;
};
