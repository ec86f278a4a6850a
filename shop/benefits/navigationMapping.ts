import type { CustomerPlan } from '@libs/network/data/customer/plans';
import { MARKET_CATEGORY } from '../navigation/storeLinks';

type PlanType = CustomerPlan['planType'];

export interface NavigationAction {
  /** A category of the storefront, the add-on market, or the host's benefits drawer. */
  action: 'category' | 'upsell' | 'drawer';
  target?: string;
  subcategory?: string;
}

export const FREE_ADDONS_SUBCATEGORY = { storefront: 'free-addon-category', market: 'freecategory2' } as const;
export const PREMIUM_CATEGORY = 'dinners-specials';

const drawer: NavigationAction = { action: 'drawer' };

/** By what a benefit applies to. What isn't listed opens the drawer. */
type Actions = Record<string, NavigationAction | undefined>;

const mealkit: Actions = {
  addons: { action: 'category', target: MARKET_CATEGORY },
  freeAddons: { action: 'category', target: MARKET_CATEGORY, subcategory: FREE_ADDONS_SUBCATEGORY.storefront },
  premiumSurcharge: { action: 'category', target: PREMIUM_CATEGORY },
};

/** Ready-to-eat brands sell add-ons in a market of their own. */
const readyToEat: Actions = {
  ...mealkit,
  addons: { action: 'upsell', target: 'addons' },
  freeAddons: { action: 'upsell', target: 'addons', subcategory: FREE_ADDONS_SUBCATEGORY.market },
};

const actions: Record<PlanType, Actions> = {
  mealkit,
  rte: readyToEat,
  vms: readyToEat,
  prog_weightloss: readyToEat,
};

/** Where a tap on a benefit leads. */
export const getNavigationAction = (planType: PlanType, applicableTo: string): NavigationAction =>
  actions[planType]?.[applicableTo] ?? drawer;
