import { getJson } from '../json';
import { type LocalizedParams, marketQuery } from '../marketParams';
import { RequestIds } from '../requestIds';
import { type Getter, type RestQueryOptions, useRestQuery } from '../useRestQuery';

export interface CustomerPlan extends Record<string, unknown> {
  planType: 'mealkit' | 'rte' | 'vms' | 'prog_weightloss';
}

interface PlanParams {
  planId: string;
}

export const getPlan: Getter<PlanParams & LocalizedParams, CustomerPlan> = (params, queryKey, fetch) =>
  getJson(fetch, queryKey, `/api/plans/${params.planId}`, { query: marketQuery(params) });

/** A plan is the same in every language: its id alone keys it. */
export const usePlanById = <Selected = CustomerPlan>(
  { planId }: PlanParams,
  options?: RestQueryOptions<CustomerPlan, Selected>,
) =>
  useRestQuery(
    { requestId: RequestIds['customer.plans.byId'], params: { planId }, get: getPlan, keyParams: [{ planId }] },
    options,
  );

export const getPlans: Getter<LocalizedParams, unknown> = (params, queryKey, fetch) =>
  getJson(fetch, queryKey, '/api/plans', { query: marketQuery(params) });

export const usePlans = <Selected = unknown>(_params?: object, options?: RestQueryOptions<unknown, Selected>) =>
  useRestQuery({ requestId: RequestIds['customer.plans'], params: {}, get: getPlans, keyParams: [] }, options);
