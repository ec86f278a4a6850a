import { type Cache, InMemoryCache, type OperationVariables, type TypePolicy } from '@apollo/client';

const PLAN = Symbol('plan');

type Answer = Record<string | symbol, unknown>;

const isAnswer = (value: unknown): value is Answer => typeof value === 'object' && value !== null;

/** The types that lead from a customer to what belongs to one of the plans. */
const onTheWay = new Set(['Customer', 'Plan', 'PlanItem', 'DeliveryConnection', 'DeliveryEdge', 'Delivery']);
const ownedByPlan = new Set(['Delivery', 'Cart', 'Menu']);

const markPlan = (value: unknown, plan?: unknown): unknown => {
  if (Array.isArray(value)) return value.map((item) => markPlan(item, plan));
  if (!isAnswer(value)) return value;
  const type = String(value.__typename);
  const marked: Answer = ownedByPlan.has(type) ? { ...value, [PLAN]: plan } : { ...value };
  if (!onTheWay.has(type)) return marked;
  const owner = type === 'PlanItem' ? value.id : plan;
  for (const [field, child] of Object.entries(value)) marked[field] = markPlan(child, owner);
  return marked;
};

export const planOwnedId = (typename: unknown, planId: unknown, id: unknown) =>
  [typename, planId, id].filter(Boolean).join(':');

/** For objects whose id tells the week but not the plan. */
export const keyedByPlan: TypePolicy = {
  keyFields: (object, { typename }) => planOwnedId(typename, (object as Answer)[PLAN], object.id),
};

/**
 * A delivery's id is its week, and a customer may have several plans: without the plan in its key, the box of one would
 * be shown, and changed, as that of another.
 */
export class PlanAwareCache extends InMemoryCache {
  override write<Data = unknown, Variables extends OperationVariables = OperationVariables>(
    options: Cache.WriteOptions<Data, Variables>,
  ) {
    const { result } = options;
    if (!isAnswer(result) || !('customer' in result)) return super.write(options);
    return super.write({ ...options, result: { ...result, customer: markPlan(result.customer) } });
  }
}
