/*
 * Makes up the recipes that customers save from links. `extractRecipe` matches the last part of a
 * link's path against the known dishes and fills in ingredients and steps on a match, or leaves
 * them empty. `getCookbook` builds a customer's starting list from such links, and
 * `describeRecipe` turns a stored recipe into what is sent, where the picture's id becomes a full
 * address.
 */
import type { ExternalRecipe } from '@features/cookbook/data/recipeSchemas';
import { now } from './clock';
import { type Customer, perCustomer } from './customers';
import { unitNames, writeAmount } from './graphql/mealDetails';
import { foods } from './menu/foods';
import { type Meal, rotation, staples, toSlug } from './menu/meals';
import { pictureUrl } from './pictures/pictures';

type Ingredient = { name: string; quantity?: string; unit?: string };

/** As it is sent: a value that the service doesn't have is left out. */
export type SavedRecipe = Omit<ExternalRecipe, 'ingredients'> & { ingredients: Ingredient[]; picture?: string };

const dishes = [...staples, ...rotation];

const platforms = ['instagram', 'pinterest', 'youtube', 'tiktok'] as const;

const findPlatform = (url: string): SavedRecipe['source_platform'] => {
  const { hostname } = new URL(url);
  return platforms.find((name) => new RegExp(`(^|\\.)${name}\\.com$`).test(hostname)) ?? 'unsupported';
};

const readIngredient = (name: Meal['foods'][number]): Ingredient => {
  const { name: title, amount, unit } = foods[name];
  // A food without an amount is listed by name alone.
  if (!amount) return { name: title };
  // Doubles the food's stored amount. Countable foods leave the unit out, and a unit without a
  // written name is sent as it is.
  return { name: title, quantity: writeAmount(amount * 2), ...(unit !== 'unit' && { unit: unitNames[unit] ?? unit }) };
};

const listSteps = ({ foods: names, minutes }: Meal) => {
  // Relies on the order of a meal's foods: the first is the main, the second the side, and the
  // steps cut and stir in the remaining ones.
  const [main, side, ...rest] = names.map((name) => foods[name].name.toLowerCase());
  return [
    `Wash and dry everything. Cut the ${rest[0]} into bite-sized pieces.`,
    `Cook the ${side} until tender, and keep it warm under a lid.`,
    `Season the ${main} and cook over medium-high heat until browned and cooked through.`,
    `Lower the heat, stir in the ${rest.join(', ')}, and season to taste. Serve after about ${minutes} minutes in all.`,
  ].map((instructions, index) => ({ index: index + 1, instructions }));
};

/** What the service finds at an address: the whole recipe when its path names a dish that we know, else only a link. */
export const extractRecipe = (customer: Customer, url: string, id?: string): SavedRecipe => {
  // Skips empty path parts, so a trailing slash makes no difference: `/reel/some-dish/` gives
  // `some-dish`. An address that can't be parsed throws here.
  const slug = new URL(url).pathname.split('/').findLast(Boolean) ?? '';
  const dish = dishes.find((candidate) => candidate.id === toSlug(slug));
  const savedAt = now(customer.key).toISOString();
  return {
    id: id ?? toSlug(slug),
    owner_id: customer.id,
    owner_type: 'customer',
    url,
    title: dish?.name ?? '',
    ...(dish && { headline: dish.headline, picture: dish.id }),
    ingredients: dish?.foods.map(readIngredient) ?? [],
    steps: dish ? listSteps(dish) : [],
    has_recipe_extracted: Boolean(dish),
    source_platform: findPlatform(url),
    created_at: savedAt,
    updated_at: savedAt,
  };
};

const sources = [
  'https://www.instagram.com/reel',
  'https://kitchen-notes.example/recipes',
  'https://www.youtube.com/shorts',
  'https://www.pinterest.com/pin',
  'https://www.tiktok.com/@supper',
];

/** Newest first. Whoever has just joined has none. */
export const getCookbook = perCustomer((customer): SavedRecipe[] => {
  if (customer.kind === 'new') return [];
  // The remainder cycles through the five sources, so the sixth dish gets the first source again.
  const links = dishes.slice(0, 12).map(({ id }, index) => `${sources[index % sources.length]}/${id}`);
  // Goes in as the fourth link without replacing one. Its host is none of the known platforms, so
  // it shows up as `unsupported`.
  links.splice(3, 0, 'https://grandmas-table.example/sunday/plum-cake');
  return links.map((url) => extractRecipe(customer, url));
});

/**
 * An empty title or picture is dropped rather than sent empty. The input may be partial, so a
 * recipe with just some fields passes through too.
 */
export const describeRecipe = ({ picture, title, ...recipe }: Partial<SavedRecipe>, origin: string) => ({
  ...recipe,
  ...(title && { title }),
  ...(picture && { thumbnail_url: pictureUrl(origin, picture) }),
});
