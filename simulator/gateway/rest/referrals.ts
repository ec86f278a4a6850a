import { Hono } from 'hono';
import type { SignedIn } from '../customers';

const SEGMENT = 'friends-and-family';

const translations: Record<string, string> = {
  'referral.banner.title': 'Dinner is better with friends',
  'referral.banner.cta': 'Invite a friend',
};

export const referrals = new Hono<SignedIn>()
  .get('/referral/freebies/count', (context) =>
    context.json({ count: context.get('customer').kind === 'active' ? 3 : 0 }),
  )
  .get('/referrals/v2/configuration/:uuid', (context) => {
    const customer = context.get('customer');
    if (context.req.param('uuid') !== customer.id) return context.json({ error: 'No such customer' }, 404);
    return context.json({
      reward_value: 40,
      initiative: 'share-the-table',
      discount_code: `${customer.firstName.toUpperCase()}40`,
      metadata: { segmentId: SEGMENT },
      discount_campaign_settings: JSON.stringify({
        discount_rule: {
          box_rule: { 1: { discount_value: 4000 }, 2: { discount_value: 2000 }, 3: { discount_value: 1000 } },
        },
      }),
    });
  })
  .get('/referrals/translations', (context) => {
    const isKnown = context.req.query('segmentId') === SEGMENT;
    return isKnown ? context.json(translations) : context.json({ error: 'No such segment' }, 404);
  });
