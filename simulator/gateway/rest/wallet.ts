/*
 * Shows a customer's grants as wallet promises, and tells which of them fall on given deliveries.
 * A delivery's week is turned into the number of its box, counted from 1, and a grant applies
 * while that number is within its boxes: one with 3 boxes covers box 3 but not box 4. No route
 * records use, so units stay unused however often they are read.
 */
import { Hono } from 'hono';
import { boxOfWeek, type Grant, listGrants } from '../benefits';
import type { SignedIn } from '../customers';

const EXPIRY = '2030-01-01T00:00:00Z';

/**
 * Takes boxes and isSwappable out of the grant so that neither reaches the client under its own
 * name; the boxes come back as numbered units, the first being box 1.
 */
const describePromise = ({ boxes, isSwappable, ...grant }: Grant) => ({
  ...grant,
  expirationDateTime: EXPIRY,
  unlimited: false,
  units: boxes.map((benefits, index) => ({ box: index + 1, used: false, benefits })),
});

/** What falls on one delivery. */
const listUnits = (promises: Grant[], box: number) =>
  promises
    .filter(({ boxes }) => box <= boxes.length)
    .map(({ id, isSwappable }) => ({
      promiseId: id,
      box,
      status: 'available',
      alternatives: isSwappable ? [{ status: 'available' }] : null,
    }));

/**
 * Serves both POST routes: the first reads deliveries, the second delivery. Everything is optional
 * because the body is whatever the client sent.
 */
interface BenefitRequest {
  deliveries?: { delivery?: { qvWeek?: string } }[];
  delivery?: { qvWeek?: string };
}

export const wallet = new Hono<SignedIn>()
  .post('/customer-wallet/v2/benefit-distribution', async (context) => {
    const customer = context.get('customer');
    const promises = listGrants(customer);
    const { deliveries } = await context.req.json<BenefitRequest>();
    if (!Array.isArray(deliveries)) return context.json({ error: 'deliveries are missing' }, 400);
    // An entry that lacks a delivery or a week is still answered, with an empty qvWeek, so the
    // answer keeps the length and order of the request.
    return context.json({
      deliveries: deliveries.map(({ delivery: { qvWeek = '' } = {} }) => ({
        qvWeek,
        units: listUnits(promises, boxOfWeek(customer, qvWeek)),
      })),
      promises: promises.map(describePromise),
    });
  })
  .post('/customer-wallet/v2/delivery-benefits', async (context) => {
    const customer = context.get('customer');
    const promises = listGrants(customer);
    const { delivery } = await context.req.json<BenefitRequest>();
    if (!delivery?.qvWeek) return context.json({ error: 'delivery is missing' }, 400);
    return context.json({
      delivery: { units: listUnits(promises, boxOfWeek(customer, delivery.qvWeek)) },
      promises: promises.map(describePromise),
    });
  })
  .get('/customer-wallet/v1/standalone', (context) =>
    context.json({
      promises: listGrants(context.get('customer')).map(({ id, voucherCode, boxes }) => ({
        id,
        expirationDate: EXPIRY.slice(0, 10),
        permanent: false,
        voucherCode,
        units: boxes.map((benefits, index) => ({
          applicable: true,
          box: index + 1,
          used: false,
          delivery: null,
          benefits: benefits.map((benefit) => ({ ...benefit, applicable: true })),
        })),
      })),
    }),
  );
