import type { Customer } from './customers';
import { findNextEditable } from './deliveries';
import { getMembership } from './loyaltyMembership';
import { weeksBetween } from './weeks';

export interface Benefit {
  id: string;
  applicableTo: 'mealbox' | 'shipping' | 'addons' | 'freeAddons' | 'premiumSurcharge';
  /** Hundredths: of a percent, or of the currency. */
  budget: { type: 'percent' | 'fixed'; value: number };
}

export interface Grant {
  id: string;
  voucherCode: string | null;
  campaign: { type: string };
  source: string;
  type: string;
  /** The benefits of the first boxes, in their order. */
  boxes: Benefit[][];
  /** The customer may choose something else in its place. */
  isSwappable?: boolean;
}

const percent = (id: string, applicableTo: Benefit['applicableTo'], value: number): Benefit => ({
  id,
  applicableTo,
  budget: { type: 'percent', value: value * 100 },
});

const welcome: Grant = {
  id: 'welcome',
  voucherCode: 'WELCOME50',
  campaign: { type: 'default' },
  source: 'unspecified',
  type: 'subscription',
  boxes: [
    [percent('welcome-1', 'mealbox', 50), percent('welcome-shipping', 'shipping', 100)],
    [percent('welcome-2', 'mealbox', 20)],
    [percent('welcome-3', 'mealbox', 20)],
  ],
};

const thankYou: Grant = {
  id: 'thank-you',
  voucherCode: 'THANKYOU',
  campaign: { type: 'default' },
  source: 'unspecified',
  type: 'subscription',
  boxes: [[percent('thank-you-1', 'mealbox', 10)], [percent('thank-you-2', 'mealbox', 10)]],
  isSwappable: true,
};

const loyaltyDessert: Grant = {
  id: 'loyalty-dessert',
  voucherCode: null,
  campaign: { type: 'dessert' },
  source: 'loyalty',
  type: 'addons',
  boxes: [[percent('dessert', 'addons', 100)], [percent('dessert-again', 'addons', 100)]],
};

const loyaltyShipping: Grant = {
  id: 'loyalty-shipping',
  voucherCode: null,
  campaign: { type: 'default' },
  source: 'loyalty',
  type: 'subscription',
  boxes: [[percent('free-shipping', 'shipping', 100)]],
};

const freeArticle: Grant = {
  id: 'free-add-on',
  voucherCode: 'TASTEIT',
  campaign: { type: 'default' },
  source: 'referral',
  type: 'freeAddons',
  boxes: [[percent('free-add-on', 'freeAddons', 100)]],
};

const grants: Record<Customer['kind'], Grant[]> = {
  active: [thankYou, loyaltyDessert, freeArticle, loyaltyShipping],
  cancelled: [],
  programme: [loyaltyShipping],
  sisterBrand: [loyaltyDessert],
  new: [welcome],
};

/** What the customer was promised. Whoever joins the loyalty programme gets its dessert from then on. */
export const listGrants = (customer: Customer): Grant[] => {
  const promised = grants[customer.kind];
  const isMember = getMembership(customer).standing === 'member';
  return isMember && !promised.includes(loyaltyDessert) ? [...promised, loyaltyDessert] : promised;
};

/** Which of a grant's boxes comes in a week, from 1: the first is the next that the customer can still change. */
export const boxOfWeek = (customer: Customer, week: string) => {
  const next = findNextEditable(customer);
  return next ? Math.max(1, weeksBetween(next.week, week) + 1) : 1;
};
