import { Hono } from 'hono';
import { loyaltyStandings } from '../../loyaltyStandings';
import type { SignedIn } from '../customers';

const milestones = [
  { at_progress: 3, type: 'normal' },
  { at_progress: 6, type: 'normal' },
  { at_progress: 10, type: 'one_off_reward' },
];

export const loyalty = new Hono<SignedIn>()
  .get('/loyalty/v2/programs/enrollments', (context) => {
    const isMember = loyaltyStandings[context.get('customer').kind] === 'member';
    return context.json(isMember ? [{ program_id: 'box-streak', progress: 4, milestones }] : []);
  })
  .get('/loyalty/v2/programs/opt-in', (context) => {
    const standing = loyaltyStandings[context.get('customer').kind];
    if (standing === 'invited') return context.json({ program_id: 'box-streak', progress: 0, milestones });
    return standing === 'closed' ? context.json({ error: 'Enrollments are closed' }, 410) : context.body(null, 204);
  });
