/*
 * Gives the signed-in customer an id at the CRM and a token for that id. A client asks for the id
 * first and sends it back in the path of the second call. Both routes compare what was sent with
 * the signed-in customer, so somebody else's number or id ends in a 404.
 */
import { Hono } from 'hono';
import { issueCrmToken } from '../crmToken';
import type { Customer, SignedIn } from '../customers';

/**
 * Both routes build the id here and must agree on it: customer number 7 is subscriber-7.
 */
const getSubscriberId = ({ number }: Customer) => `subscriber-${number}`;

/** How the CRM vendor knows a customer. */
export const subscriber = new Hono<SignedIn>()
  .get('/api/subscriber', (context) => {
    const customer = context.get('customer');
    const { customer_id, country } = context.req.query();
    if (!country) return context.json({ error: 'The country is missing' }, 400);
    // Query values are text, hence the conversion of the number before a strict comparison.
    if (customer_id !== String(customer.number)) return context.json({ error: 'No such customer' }, 404);
    return context.json({ id: getSubscriberId(customer) });
  })
  .get('/api/subscriber/:id/jwt', (context) => {
    const id = context.req.param('id');
    if (id !== getSubscriberId(context.get('customer'))) return context.json({ error: 'No such subscriber' }, 404);
    if (context.req.query('signer') !== 'iterable') return context.json({ error: 'No such signer' }, 400);
    return context.json({ token: issueCrmToken(id) });
  });
