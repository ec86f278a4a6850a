import { invalidateRequest } from './invalidation';
import type { RequestId } from './requestIds';

/** Several callers may report the same change: the records are asked for once. */
const createRenewal = (ids: readonly RequestId[]) => {
  let running: Promise<unknown> | undefined;
  const renew = () => {
    running = undefined;
    return Promise.all(ids.map(invalidateRequest));
  };
  return () => {
    running ??= Promise.resolve().then(renew);
    return running;
  };
};

/** For whatever changes a benefit or a voucher: what an order costs follows from them. */
export const renewPrices = createRenewal([
  'cart.price',
  'customer-wallet.deliveryBenefits',
  'customer-wallet.benefitDistribution',
]);

/** A subscription is among them because it names the next week that can change. */
const renewDeliveryRecords = createRenewal(['customer.delivery', 'customer.deliveries', 'customer.subscription']);

/** For whatever moves, skips or brings back a delivery: some days cost more than others. */
export const renewDeliveries = () => Promise.all([renewDeliveryRecords(), renewPrices()]);
