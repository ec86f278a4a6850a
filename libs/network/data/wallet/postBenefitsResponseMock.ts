import type { BenefitDistribution, PromiseUnit } from './types';

const mealboxUnit = (box: number, value: number): PromiseUnit => ({
  box,
  used: false,
  benefits: [{ id: `benefit-${box}`, applicableTo: 'mealbox', budget: { type: 'percent', value } }],
});

/** 60 % off the first box, 20 % off the next two. */
export const postBenefitsResponseMock: BenefitDistribution = {
  deliveries: [
    { qvWeek: '2024-W45', units: [{ promiseId: 'promise-1', box: 1, status: 'available', alternatives: null }] },
  ],
  promises: [
    {
      id: 'promise-1',
      voucherCode: 'WELCOME-SAMPLE',
      expirationDateTime: null,
      campaign: { type: 'default' },
      source: 'unspecified',
      type: 'subscription',
      unlimited: false,
      units: [mealboxUnit(1, 6000), mealboxUnit(2, 2000), mealboxUnit(3, 2000)],
    },
  ],
};
