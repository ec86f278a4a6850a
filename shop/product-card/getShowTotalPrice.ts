/**
 * Meal-kit meals show what they cost on top of the plan, for each serving. Everything else shows the price of its whole
 * line in the box.
 */
export const getShowTotalPrice = (isReadyToEat: boolean, { isAddon }: { isAddon: boolean }): boolean =>
  isReadyToEat || isAddon;
