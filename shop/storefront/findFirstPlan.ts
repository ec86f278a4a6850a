interface Answer<Plan> {
  customer?: { plans?: Plan[] | null } | null;
}

/** The plan that a shopping query is about: each asks for the plans of one kind, and the customer shops for the first. */
export const findFirstPlan = <Plan>(answer: Answer<Plan> | undefined) => answer?.customer?.plans?.[0];

export const findFirstPlanItem = <Item>(answer: Answer<{ items?: Item[] | null }> | undefined) =>
  findFirstPlan(answer)?.items?.[0];
