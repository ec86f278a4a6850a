import { Hono } from 'hono';
import type { SignedIn } from '../customers';

export const payments = new Hono<SignedIn>()
  .get('/payments/customers/:uuid/balance', (context) => {
    const customer = context.get('customer');
    if (context.req.param('uuid') !== customer.id) return context.json({ error: 'No such customer' }, 404);
    return context.json({ amount: customer.kind === 'new' ? 0 : 2500 });
  })
  .post('/payments/v1/checktokenstatus', (context) =>
    context.json({
      isTokenExpiring: false,
      isTokenExpired: false,
      primaryToken: {
        id: context.get('customer').number,
        type: 'card',
        method: 'visa',
        provider: 'payment-service',
        details: { number: '**** 4242', expiry_month: '08', expiry_year: '2030' },
      },
    }),
  );
