import { Hono } from 'hono';
import { listBoxes } from '../cart/box';
import type { SignedIn } from '../customers';
import { getMainPlan } from '../plans';

/** The boxes that are sold, by the families that they belong to. */
export const products = new Hono<SignedIn>().get('/products-service/products', (context) => {
  const customer = context.get('customer');
  const families = context.req.query('families')?.split(',') ?? [];
  const { familyHandle } = getMainPlan(customer);
  const boxes = families.includes(familyHandle) ? listBoxes(customer) : [];
  const items = boxes.map(({ handle, mealsSize, numberOfServings, unitPrice }) => ({
    handle,
    price: unitPrice / 100,
    specs: { meals: mealsSize, size: numberOfServings },
    family: { handle: familyHandle },
  }));
  return context.json({ items, total: items.length });
});
