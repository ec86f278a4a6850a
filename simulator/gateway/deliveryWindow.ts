import type { Customer } from './customers';

/** Everybody gets the box on a Wednesday. */
export const deliveryWindow = {
  day: 3,
  from: '08:00',
  to: '20:00',
  name: 'Wednesday, 8 am to 8 pm',
  handle: ({ country }: Customer) => `${country}-3-0800-2000`,
};
