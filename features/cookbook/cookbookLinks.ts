import { createModuleLinking, type LinkState, type ModuleLinking } from '@app/links/createModuleLinking';
import { Brand } from '@bridge/brands';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { SocialRecipeBridgeStackRoutes } from './routes';

/** What every link into the cookbook begins with. */
export const COOKBOOK_PATH_NAME = 'cookbook';

const RECIPE_PATH = `${COOKBOOK_PATH_NAME}/recipe/`;

const { SocialRecipeBridge, RecipeDetail } = SocialRecipeBridgeStackRoutes;

const getCookbookState = (link: string): LinkState | undefined => {
  const [path = ''] = link.split('?', 1);
  const list = { name: SocialRecipeBridge, params: { isDeepLink: true } };
  if (path === COOKBOOK_PATH_NAME) return { routes: [list] };
  // The id may contain slashes and isn't decoded.
  const recipeId = path.startsWith(RECIPE_PATH) && path.slice(RECIPE_PATH.length);
  return recipeId ? { routes: [list, { name: RecipeDetail, params: { recipeId, isDeepLink: true } }] } : undefined;
};

/** "cookbook" opens the list, "cookbook/recipe/…" a recipe above the list. */
export const linkingConfig: ModuleLinking = {
  ...createModuleLinking({
    screens: { [SocialRecipeBridge]: COOKBOOK_PATH_NAME, [RecipeDetail]: `${RECIPE_PATH}:recipeId` },
  }),
  getStateFromPath: getCookbookState,
};

export const SUPPORTED_BRANDS: readonly Brand[] = [Brand.tovalo];

export const isBrandSupported = (brand: string): boolean => (SUPPORTED_BRANDS as readonly string[]).includes(brand);

/** Whether the brand offers links into the cookbook. The links themselves work for every brand. */
export const validateDeepLinkAccess = async (): Promise<{ isValid: boolean; reason?: string }> => {
  try {
    const brand = await AppConfigDataAccess.queries.getBrandFromQueryClient();
    if (isBrandSupported(brand)) return { isValid: true };
    return { isValid: false, reason: `Deep linking not supported for brand: ${brand}. Only Tovalo is supported.` };
  } catch {
    return { isValid: false, reason: 'Failed to validate brand access' };
  }
};
