import { type Context, Hono } from 'hono';
import { now } from '../clock';
import { describeRecipe, extractRecipe, getCookbook, type SavedRecipe } from '../cookbook';
import type { SignedIn } from '../customers';

const PAGE_SIZE = 10;

interface Change {
  title?: string;
  url?: string;
  ingredients?: { name: string; raw_quantity?: string }[];
  steps?: { index: number; instructions: string }[];
}

const isAddress = (text: unknown) => typeof text === 'string' && /^https?:/.test(text) && URL.canParse(text);

const describeItem = ({ ingredients, steps, ...item }: SavedRecipe, origin: string) => describeRecipe(item, origin);

/** "200 g" is an amount and its unit, "a pinch" is neither. */
const splitQuantity = (text = '') => {
  const [, quantity, unit] = /^([\d.,/\s¼½¾⅓⅔-]*[\d¼½¾⅓⅔])\s*(.*)$/.exec(text.trim()) ?? [undefined, text.trim()];
  return { ...(quantity && { quantity }), ...(unit && { unit }) };
};

/** A title or an address that isn't sent stays as it is; a list that isn't sent is empty from now on. */
const applyChange = (recipe: SavedRecipe, { title, url, ingredients = [], steps = [] }: Change): SavedRecipe => ({
  ...recipe,
  title: title?.trim() || recipe.title,
  url: url ?? recipe.url,
  ingredients: ingredients
    .filter(({ name }) => name.trim())
    .map(({ name, raw_quantity }) => ({ name: name.trim(), ...splitQuantity(raw_quantity) })),
  steps: steps
    .map(({ instructions }) => instructions.trim())
    .filter(Boolean)
    .map((instructions, index) => ({ index: index + 1, instructions })),
});

const find = (context: Context<SignedIn>) => {
  const recipes = getCookbook(context.get('customer'));
  const index = recipes.findIndex(({ id }) => id === context.req.param('id'));
  return { recipes, index, recipe: recipes[index] };
};

const unknown = (context: Context) => context.json({ message: 'No such recipe' }, 404);
const refuse = (context: Context) =>
  context.json({ message: 'The recipe is not valid', errors: { url: ['Not a web address'] } }, 422);
const readOrigin = ({ req }: Context) => new URL(req.url).origin;

let created = 0;

export const cookbook = new Hono<SignedIn>()
  .basePath('/gw/cookbook/v1/external-recipes')
  .get('/', (context) => {
    const { search = '', cursor = '0', limit = PAGE_SIZE } = context.req.query();
    const found = getCookbook(context.get('customer')).filter(({ title }) =>
      title.toLowerCase().includes(search.toLowerCase()),
    );
    const end = Number(cursor) + Number(limit);
    const hasMore = end < found.length;
    return context.json({
      data: found.slice(Number(cursor), end).map((recipe) => describeItem(recipe, readOrigin(context))),
      pagination: { limit: Number(limit), has_more: hasMore, ...(hasMore && { next_cursor: String(end) }) },
    });
  })
  .post('/', async (context) => {
    const { url } = await context.req.json<{ url?: string }>();
    if (!url || !isAddress(url)) return refuse(context);
    created += 1;
    const recipe = extractRecipe(context.get('customer'), url, `saved-${created}`);
    getCookbook(context.get('customer')).unshift(recipe);
    return context.json(describeItem(recipe, readOrigin(context)), 201);
  })
  .get('/:id', (context) => {
    const { recipe } = find(context);
    return recipe ? context.json(describeRecipe(recipe, readOrigin(context))) : unknown(context);
  })
  .put('/:id', async (context) => {
    const { recipes, index, recipe } = find(context);
    if (!recipe) return unknown(context);
    const change = await context.req.json<Change>();
    if (change.url !== undefined && !isAddress(change.url)) return refuse(context);
    const changed = { ...applyChange(recipe, change), updated_at: now(context.get('customer').key).toISOString() };
    recipes[index] = changed;
    return context.json(describeRecipe(changed, readOrigin(context)));
  })
  .delete('/:id', (context) => {
    const { recipes, index, recipe } = find(context);
    if (!recipe) return unknown(context);
    recipes.splice(index, 1);
    return context.body(null, 204);
  });
