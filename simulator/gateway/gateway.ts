import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { readToken } from '../cast';
import { getCustomer, type SignedIn } from './customers';
import { answerWithFaults, DroppedConnection } from './faults';
import { graphqlEndpoint } from './graphql/endpoint';
import { messagingVendor } from './messagingVendor';
import { isPicturePath, pictures } from './pictures/pictures';
import { recordRequest } from './requestLog';
import { cartPrice } from './rest/cartPrice';
import { cookbook } from './rest/cookbook';
import { customerRecords } from './rest/customerRecords';
import { deliveryMenu } from './rest/deliveryMenu';
import { loyalty } from './rest/loyalty';
import { payments } from './rest/payments';
import { products } from './rest/products';
import { reactivation } from './rest/reactivation';
import { referrals } from './rest/referrals';
import { screens } from './rest/screens';
import { subscriber } from './rest/subscriber';
import { subscriptions } from './rest/subscriptions';
import { wallet } from './rest/wallet';
import { simulatorControls } from './simulatorControls';
import { telemetry } from './telemetry';
import { websites } from './websites';

const app = new Hono<SignedIn>();

app.use(cors({ origin: '*', maxAge: 600 }));
for (const open of [simulatorControls, telemetry, pictures, websites, messagingVendor]) app.route('/', open);

const readBearer = (header = '') => {
  const token = readToken(/^bearer (.+)$/i.exec(header)?.[1] ?? '');
  return token && token.expiresAt > Date.now() / 1000 ? token.customerKey : undefined;
};

app.use(async (context, next) => {
  const { req } = context;
  const customer = readBearer(req.header('authorization'));
  const text = await req.text();
  const body = readRecord(text);
  const isOperation = req.path === '/graphql';
  const operation = isOperation ? /(?:query|mutation)\s+(\w+)/.exec(String(body?.query))?.[1] : undefined;
  recordRequest({
    customer,
    method: req.method,
    path: req.path,
    query: req.query(),
    operation,
    headers: req.header(),
    body: isOperation ? body?.variables : body,
  });
  return answerWithFaults({ customer, path: req.path, operation }, async (fault) => {
    if (!customer) return context.json({ error: 'The bearer token is missing, unknown or expired' }, 401);
    if (!body && (text || isOperation)) return context.json({ error: 'The body is no JSON record' }, 400);
    context.set('customer', getCustomer(customer));
    context.set('fault', fault);
    await next();
    return context.res;
  });
});

const readRecord = (text: string): Record<string, unknown> | undefined => {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
};

for (const routes of [
  cartPrice,
  cookbook,
  customerRecords,
  deliveryMenu,
  graphqlEndpoint,
  loyalty,
  payments,
  products,
  reactivation,
  referrals,
  screens,
  subscriber,
  subscriptions,
  wallet,
]) {
  app.route('/', routes);
}

app.notFound((context) =>
  context.json({ error: `The gateway does not know ${context.req.method} ${context.req.path}` }, 404),
);

app.onError((error, context) => {
  if (error instanceof DroppedConnection) throw error;
  console.error('[Gateway]', error);
  return context.json({ error: String(error) }, 500);
});

/** The company's API gateway, as far as the layer knows it: served over HTTP for browsers, called directly by Jest. */
export const gateway = async (request: Request): Promise<Response> => app.fetch(request);

const firstSegment = (path: string) => path.split('/')[1] ?? '';

const ownSegments = new Set(app.routes.map(({ path }) => firstSegment(path)).filter((segment) => /^\w/.test(segment)));

/** Tells the gateway's paths from those of the pages that are served on the same address. */
export const isGatewayPath = (path: string) => ownSegments.has(firstSegment(path)) || isPicturePath(path);
