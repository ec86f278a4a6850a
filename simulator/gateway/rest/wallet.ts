import { Hono } from 'hono';
import type { Customer, SignedIn } from '../customers';

interface Benefit {
  id: string;
  applicableTo: 'mealbox' | 'shipping' | 'addons' | 'freeAddons' | 'premiumSurcharge';
  /** Hundredths: of a percent, or of the currency. */
  budget: { type: 'percent' | 'fixed'; value: number };
}

interface Grant {
  id: string;
  voucherCode: string | null;
  campaign: { type: string };
  source: string;
  type: string;
  /** The benefits of the first boxes, in their order. */
  boxes: Benefit[][];
}

const EXPIRY = '2030-01-01T00:00:00Z';

const percent = (id: string, applicableTo: Benefit['applicableTo'], value: number): Benefit => ({
  id,
  applicableTo,
  budget: { type: 'percent', value: value * 100 },
});

const welcome: Grant = {
  id: 'welcome',
  voucherCode: 'WELCOME50',
  campaign: { type: 'default' },
  source: 'unspecified',
  type: 'subscription',
  boxes: [
    [percent('welcome-1', 'mealbox', 50), percent('welcome-shipping', 'shipping', 100)],
    [percent('welcome-2', 'mealbox', 20)],
    [percent('welcome-3', 'mealbox', 20)],
  ],
};

const loyaltySmoothie: Grant = {
  id: 'loyalty-smoothie',
  voucherCode: null,
  campaign: { type: 'freeSmoothie' },
  source: 'loyalty',
  type: 'addons',
  boxes: [[percent('smoothie', 'addons', 100)], [percent('smoothie-again', 'addons', 100)]],
};

const loyaltyShipping: Grant = {
  id: 'loyalty-shipping',
  voucherCode: null,
  campaign: { type: 'default' },
  source: 'loyalty',
  type: 'subscription',
  boxes: [[percent('free-shipping', 'shipping', 100)]],
};

const grants: Record<Customer['kind'], Grant[]> = {
  active: [loyaltySmoothie, loyaltyShipping],
  cancelled: [],
  programme: [loyaltyShipping],
  sisterBrand: [loyaltySmoothie],
  new: [welcome],
};

const describePromise = ({ boxes, ...grant }: Grant) => ({
  ...grant,
  expirationDateTime: EXPIRY,
  unlimited: false,
  units: boxes.map((benefits, index) => ({ box: index + 1, used: false, benefits })),
});

interface BenefitRequest {
  deliveries?: { delivery?: { qvWeek?: string } }[];
  delivery?: { qvWeek?: string };
}

export const wallet = new Hono<SignedIn>()
  .post('/customer-wallet/v2/benefit-distribution', async (context) => {
    const promises = grants[context.get('customer').kind];
    const { deliveries } = await context.req.json<BenefitRequest>();
    if (!Array.isArray(deliveries)) return context.json({ error: 'deliveries are missing' }, 400);
    return context.json({
      deliveries: deliveries.map(({ delivery }, index) => ({
        qvWeek: delivery?.qvWeek,
        units: promises
          .filter(({ boxes }) => index < boxes.length)
          .map(({ id }) => ({ promiseId: id, box: index + 1, status: 'available', alternatives: null })),
      })),
      promises: promises.map(describePromise),
    });
  })
  .post('/customer-wallet/v2/delivery-benefits', async (context) => {
    const promises = grants[context.get('customer').kind];
    const { delivery } = await context.req.json<BenefitRequest>();
    if (!delivery?.qvWeek) return context.json({ error: 'delivery is missing' }, 400);
    return context.json({
      delivery: { units: promises.map(({ id }) => ({ promiseId: id, box: 1, alternatives: null })) },
      promises: promises.map(describePromise),
    });
  })
  .get('/customer-wallet/v1/standalone', (context) =>
    context.json({
      promises: grants[context.get('customer').kind].map(({ id, voucherCode, boxes }) => ({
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
