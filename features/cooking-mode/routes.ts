/**
 * Names the screens of the cooking mode, none of which takes parameters.
 */
export enum CookingModeStackRoutes {
  CookingSteps = 'CookingSteps',
  OrderDetails = 'OrderDetails',
  PastDeliveries = 'PastDeliveries',
  RecipeDetails = 'RecipeDetails',
}

export type CookingModeStackParamsList = Record<CookingModeStackRoutes, undefined>;
