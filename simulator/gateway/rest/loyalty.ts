import { enrollmentsMock } from '@features/profile/loyalty/enrollmentsMock';
import { Hono } from 'hono';
import { PROGRAM_ID } from '../../loyaltyStandings';
import type { SignedIn } from '../customers';
import { getMembership } from '../loyaltyMembership';

const milestones = [
  { at_progress: 3, type: 'normal' },
  { at_progress: 6, type: 'normal' },
  { at_progress: 10, type: 'one_off_reward' },
];

export const loyalty = new Hono<SignedIn>()
  .get('/loyalty/v2/programs/enrollments', (context) => {
    const { standing, progress } = getMembership(context.get('customer'));
    return context.json(standing === 'member' ? [{ program_id: PROGRAM_ID, progress, milestones }] : []);
  })
  .post('/loyalty/v2/programs/enrollments', async (context) => {
    const membership = getMembership(context.get('customer'));
    const { program_id, sku } = await context.req.json();
    if (program_id !== PROGRAM_ID) return context.json({ error: 'No such programme' }, 404);
    if (sku === undefined) return context.json({ error: 'The body names the sku, if only as null' }, 400);
    if (membership.standing !== 'invited') return context.json({ error: 'The customer is not invited' }, 409);
    // The next box counts already.
    Object.assign(membership, { standing: 'member', progress: 1 });
    return context.json({ program_id, progress: membership.progress }, 201);
  })
  .get('/loyalty/v2/programs/opt-in', (context) => {
    const { standing, progress } = getMembership(context.get('customer'));
    if (standing === 'invited') return context.json({ program_id: PROGRAM_ID, progress, milestones });
    return standing === 'closed' ? context.json({ error: 'Enrollments are closed' }, 410) : context.body(null, 204);
  })
  .get('/loyalty/enrollments', (context) => {
    const { kind, subscriptionId } = context.get('customer');
    const { subscription, state = '' } = context.req.query();
    if (subscription !== subscriptionId) return context.json({ error: 'No such subscription' }, 404);
    const isInOne = kind === 'programme';
    return context.json(isInOne ? enrollmentsMock.filter((enrollment) => state.includes(enrollment.state)) : []);
  });
