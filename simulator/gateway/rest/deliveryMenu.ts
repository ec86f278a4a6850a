import { Hono } from 'hono';
import type { SignedIn } from '../customers';
import { getMenu } from '../menu/menu';
import { pictureUrl } from '../pictures/pictures';
import { listPlans } from '../plans';
import { findMonday } from '../weeks';

const MEALS = 8;
const SHELF_SIZE = 3;

interface Dish {
  id: string;
  name: string;
}

/** The menu of a week as the older services tell it, also to somebody who gets no deliveries. */
export const deliveryMenu = new Hono<SignedIn>().get('/my-deliveries/menu', (context) => {
  const customer = context.get('customer');
  const { week = '', subscription } = context.req.query();
  if (!findMonday(week)) return context.json({ error: 'week is a week such as 2027-W02' }, 400);
  if (!listPlans(customer).some(({ subscriptionId }) => subscriptionId === subscription)) {
    return context.json({ error: 'No such subscription' }, 404);
  }

  const { origin } = new URL(context.req.url);
  const describe = ({ id, name }: Dish) => ({ recipe: { id, name, image: pictureUrl(origin, id) } });
  const menu = getMenu(customer, week);
  const articles = menu.articles.map(({ article }) => describe(article));
  return context.json({
    week,
    meals: menu.meals.slice(0, MEALS).map(({ meal }) => describe(meal)),
    addOns: {
      groups: [{ addOns: articles.slice(0, SHELF_SIZE) }, { addOns: articles.slice(SHELF_SIZE, 2 * SHELF_SIZE) }],
    },
  });
});
