import { Hono } from 'hono';
import { readCrmToken } from './crmToken';
import { recordRequest } from './requestLog';

/** The CRM vendor's own service: it knows a brand's key and a subscriber's token, not the gateway's. */
export const messagingVendor = new Hono().post(
  '/api/embedded-messaging/events/:kind{click|received|session}',
  async (context) => {
    const { req } = context;
    const body = await req.json<{ userId?: string } | null>().catch(() => null);
    recordRequest({ method: req.method, path: req.path, query: req.query(), headers: req.header(), body });
    if (!/^[0-9a-f]{32}$/.test(req.header('api-key') ?? '')) return context.json({ code: 'BadApiKey' }, 401);
    const subscriber = readCrmToken(req.header('authorization'));
    if (!subscriber || subscriber !== body?.userId) return context.json({ code: 'InvalidJwtPayload' }, 401);
    return context.json({ code: 'Success' });
  },
);
