import { PlanType } from '@graphql';
import { useGetHomeDeliveriesQuery } from '@shop/deliveries/useGetHomeDeliveriesQuery';

export const isKorvanePlan = (type?: PlanType | null) => type === PlanType.Rte;
export const isKorvaneFormPlan = (type?: PlanType | null) => type === PlanType.Vms;

/** The customer has a plan at the sister brand and none at Korvane itself. */
export const useIsKorvaneFormOnlySubscription = (): boolean => {
  const { data } = useGetHomeDeliveriesQuery();
  const types = data?.customer?.plans?.map((plan) => plan?.type) ?? [];
  return types.some(isKorvaneFormPlan) && !types.some(isKorvanePlan);
};
