import { CookbookAccordionExpandEvent, CookbookRecipeSaveEvent } from './analytics/cookbookEvents';
import { linkingConfig } from './cookbookLinks';
import { EXTERNAL_RECIPES_ENDPOINTS } from './data/recipeRequests';
import { validateExternalRecipe, validateGetExternalRecipesResponse } from './data/recipeSchemas';
import { getShift, getTarget } from './edit/stepDrag';
import { placeMenu } from './menu/placeMenu';

const recipe = {
  id: 'r1',
  owner_id: 'c1',
  owner_type: 'customer',
  url: 'https://food.example/soup',
  title: ' Soup ',
  created_at: '2027-01-05T12:00:00Z',
  updated_at: '2027-01-05T14:00:00+02:00',
};
const pagination = { limit: 10, has_more: false };

it('reads a recipe, and fills in what the service leaves out', () => {
  expect(
    validateExternalRecipe({ ...recipe, description: 'Warm,\u2028green', ingredients: [{ name: 'Leek' }], rating: 5 }),
  ).toEqual({
    ...recipe,
    title: 'Soup',
    description: 'Warm,\ngreen',
    ingredients: [{ name: 'Leek', quantity: null, unit: null }],
    steps: [],
    has_recipe_extracted: false,
    source_platform: 'unsupported',
  });
  expect(validateGetExternalRecipesResponse({ pagination }).data).toEqual([]);
});

it('keeps a recipe from an unknown platform, and leaves out only those that are invalid', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const odd = { ...recipe, source_platform: 'myspace', url: 'food.example/soup', thumbnail_url: 'soup.jpg' };
  const { data } = validateGetExternalRecipesResponse({ data: [odd, { ...recipe, id: null }, recipe], pagination });
  expect(data).toMatchObject([{ url: 'food.example/soup', source_platform: 'unsupported' }, { url: recipe.url }]);
  expect(data[0]?.thumbnail_url).toBeUndefined();
  expect(warn).toHaveBeenCalledWith('[Cookbook] Unreadable recipes:', 1);
});

it.each([
  ['an empty title', { title: '' }],
  ['a null', { headline: null }],
  ['a time without a zone', { created_at: '2027-01-05T12:00:00' }],
  ['a step with a negative number', { steps: [{ index: -1, instructions: 'Boil' }] }],
])('refuses %s', (_, change) => {
  expect(() => validateExternalRecipe({ ...recipe, ...change })).toThrow();
});

it.each(['..', '../../../api/customers/me', '%2e%2e', '%2E./x', '..\\..\\x', '.', '', 'a/../..', '.\t.'])(
  'sends no request to another service for the id "%s"',
  (id) => expect(() => EXTERNAL_RECIPES_ENDPOINTS.DETAIL(id)).toThrow('no id of a recipe'),
);

it.each(['a%20b', 'a/b', 'a..b', '%252e%252e'])('keeps the id "%s" as it is', (id) =>
  expect(EXTERNAL_RECIPES_ENDPOINTS.DETAIL(id)).toBe(`${EXTERNAL_RECIPES_ENDPOINTS.BASE}/${id}`),
);

const list = { name: 'SocialRecipeBridge', params: { isDeepLink: true } };
const detail = (recipeId: string) => ({ name: 'RecipeDetail', params: { recipeId, isDeepLink: true } });

it.each<[string, object[]]>([
  ['cookbook', [list]],
  ['cookbook?source=share', [list]],
  ['cookbook/recipe/42?x=1', [list, detail('42')]],
  ['cookbook/recipe/a/b', [list, detail('a/b')]],
  ['cookbook/recipe/a%20b', [list, detail('a%20b')]],
])('follows the link "%s"', (path, routes) => expect(linkingConfig.getStateFromPath?.(path)).toEqual({ routes }));

it.each(['cookbook/', 'cookbook/recipe/', 'Cookbook', 'cookbook/recipes/42', 'store', ''])(
  'leaves the link "%s" to others',
  (path) => expect(linkingConfig.getStateFromPath?.(path)).toBeUndefined(),
);

it.each([
  [1, 64, 1],
  [1, 65, 2],
  [1, -65, 1],
  [1, -66, 0],
  [0, -500, 0],
  [1, 9000, 3],
])('drops step %i after %i points at place %i', (from, offset, target) =>
  expect(getTarget(from, offset, 4)).toBe(target),
);

it('moves the other steps to make room for the dragged one', () => {
  const shifts = (from: number, to: number) => [0, 1, 2, 3].map((index) => getShift(index, { from, to }));
  expect(shifts(1, 3)).toEqual([0, 0, -130, -130]);
  expect(shifts(2, 0)).toEqual([130, 130, 0, 0]);
  expect(shifts(2, 2)).toEqual([0, 0, 0, 0]);
});

it('places the menu below its button, and away from the edge', () => {
  const place = { topInset: 47, edge: 24, gap: 8 };
  expect(placeMenu({ ...place, windowWidth: 320, anchor: { x: 316, y: 80 } })).toEqual({
    width: 220,
    top: 88,
    right: 24,
  });
  expect(placeMenu({ ...place, windowWidth: 600, anchor: { x: 500, y: 80 } })).toEqual({
    width: 280,
    top: 88,
    right: 100,
  });
  expect(placeMenu({ ...place, windowWidth: 320 })).toEqual({ top: 71, right: 24 });
});

it('names events after their outcome', () => {
  const screenName = 'List';
  const save = CookbookRecipeSaveEvent({
    screenName,
    recipeUrl: 'https://a.example',
    success: false,
    errorMessage: '',
  });
  expect(save.createAnalyticsEvent()).toEqual({
    defaultParams: {
      eventName: 'Cookbook_RecipeSaveError',
      eventCategory: 'Cookbook',
      eventAction: 'RecipeSaveError',
      eventLabel: 'unknown_error',
      screenName,
      tribe: 'Consumer Core',
    },
    parameters: { recipe_url: 'https://a.example', success: false, error_message: '' },
    destinations: ['Firebase'],
  });
  const collapse = CookbookAccordionExpandEvent({ screenName, accordionType: 'faq', isExpanded: false, itemIndex: 1 });
  expect(collapse.createAnalyticsEvent().defaultParams).toMatchObject({
    eventName: 'Cookbook_AccordionCollapse',
    eventLabel: 'faq|faq',
  });
});
