export enum SocialRecipeBridgeStackRoutes {
  SocialRecipeBridge = 'SocialRecipeBridge',
  CookbookFaq = 'CookbookFaq',
  RecipeDetail = 'RecipeDetail',
  EditRecipe = 'EditRecipe',
}

export type SocialRecipeBridgeStackParamsList = {
  [SocialRecipeBridgeStackRoutes.SocialRecipeBridge]: { isDeepLink?: boolean } | undefined;
  [SocialRecipeBridgeStackRoutes.CookbookFaq]: undefined;
  [SocialRecipeBridgeStackRoutes.RecipeDetail]: { recipeId: string; isDeepLink?: boolean };
  [SocialRecipeBridgeStackRoutes.EditRecipe]: { recipeId: string };
};
