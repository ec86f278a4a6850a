import { Hono } from 'hono';
import type { SignedIn } from '../customers';

export const graphqlEndpoint = new Hono<SignedIn>().post('/graphql', async (context) => {
  // Loaded with the first operation: a test of REST data alone does without the library.
  const { answerOperation } = require('./answerOperation') as typeof import('./answerOperation');
  const { origin } = new URL(context.req.url);
  const viewer = { customer: context.get('customer'), origin };
  const { status, result } = await answerOperation(await context.req.json(), viewer, context.get('fault'));
  return context.json(result, status);
});
