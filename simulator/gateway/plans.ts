import { BrandCategory } from '@bridge/brands';
import { isInCategory } from '@libs/brand-variants/brandCategoryMap';
import type { Customer } from './customers';

export type PlanType = 'MEALKIT' | 'PROG_WEIGHTLOSS' | 'RTE' | 'VMS';

export interface Plan {
  id: string;
  type: PlanType;
  subscriptionId: string;
  meals: number;
  servings: number;
  /** The box in the order system; sizes of one box differ only in the numbers. */
  sku: string;
  familyHandle: string;
  isCancelled: boolean;
}

export const isReadyToEat = ({ brand }: Customer) => isInCategory(brand, BrandCategory.RTE);

const prefixes: Record<PlanType, string> = { MEALKIT: 'CBT', PROG_WEIGHTLOSS: 'PWL', RTE: 'CBR', VMS: 'VMS' };

export const boxSku = ({ country }: Customer, type: PlanType, meals: number, servings: number) =>
  `${country}-${prefixes[type]}-${meals}-${servings}-0`;

const createPlan = (
  customer: Customer,
  type: PlanType,
  [meals, servings]: [number, number],
  [id, subscriptionId] = [customer.planId, customer.subscriptionId],
): Plan => ({
  id,
  type,
  subscriptionId,
  meals,
  servings,
  sku: boxSku(customer, type, meals, servings),
  familyHandle: { MEALKIT: 'classic', PROG_WEIGHTLOSS: 'balance-programme', RTE: 'ready-meals', VMS: 'vms' }[type],
  isCancelled: customer.kind === 'cancelled',
});

export const getMainPlan = (customer: Customer): Plan => {
  if (customer.kind === 'programme') return createPlan(customer, 'PROG_WEIGHTLOSS', [8, 1]);
  return isReadyToEat(customer) ? createPlan(customer, 'RTE', [8, 1]) : createPlan(customer, 'MEALKIT', [3, 2]);
};

/** The main plan first. */
export const listPlans = (customer: Customer): Plan[] => {
  const { otherPlan, planId, subscriptionId } = customer;
  const main = getMainPlan(customer);
  if (!otherPlan) return [main];
  const ids: [string, string] = [`${planId.slice(0, -1)}9`, `${subscriptionId}9`];
  if (otherPlan === 'MEALKIT') return [main, { ...main, id: ids[0], subscriptionId: ids[1] }];
  const isCancelled = otherPlan !== 'VMS';
  return [main, { ...createPlan(customer, otherPlan, isCancelled ? [6, 1] : [1, 1], ids), isCancelled }];
};

/** Whose deliveries and boxes the plan has. A second box is kept as that of another customer; other plans have none. */
export const findPlanOwner = (customer: Customer, planId: string): Customer | undefined => {
  const [main, second] = listPlans(customer);
  if (planId === main?.id) return customer;
  if (planId !== second?.id || customer.otherPlan !== 'MEALKIT') return undefined;
  const { id, subscriptionId } = second;
  return { ...customer, key: `${customer.key}~second`, planId: id, subscriptionId, otherPlan: undefined };
};
