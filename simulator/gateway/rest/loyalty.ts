import { Hono } from 'hono';
import { type Customer, perCustomer, type SignedIn } from '../customers';

const milestones = [
  { at_progress: 3, type: 'normal' },
  { at_progress: 6, type: 'normal' },
  { at_progress: 10, type: 'one_off_reward' },
];

type Standing = 'member' | 'invited' | 'closed' | 'none';

const standings: Record<Customer['kind'], Standing> = {
  active: 'member',
  cancelled: 'closed',
  programme: 'none',
  sisterBrand: 'invited',
  new: 'invited',
};

/** Where the customer stands with the loyalty programme; joining it changes this. */
export const loyaltyStanding = perCustomer(({ kind }) => ({ current: standings[kind] }));

export const loyalty = new Hono<SignedIn>()
  .get('/loyalty/v2/programs/enrollments', (context) => {
    const isMember = loyaltyStanding(context.get('customer')).current === 'member';
    return context.json(isMember ? [{ program_id: 'box-streak', progress: 4, milestones }] : []);
  })
  .get('/loyalty/v2/programs/opt-in', (context) => {
    const { current } = loyaltyStanding(context.get('customer'));
    if (current === 'invited') return context.json({ program_id: 'box-streak', progress: 0, milestones });
    return current === 'closed' ? context.json({ error: 'Enrollments are closed' }, 410) : context.body(null, 204);
  });
