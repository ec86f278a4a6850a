import type { PromiseUnit, StandalonePromise, StandaloneWallet, WalletPromise } from './types';

const shippingUnit = (box: number): PromiseUnit => ({
  box,
  used: false,
  benefits: [{ id: `shipping-${box}`, applicableTo: 'shipping', budget: { type: 'fixed', value: 499 } }],
});

const loyaltyPromise: WalletPromise = {
  id: 'promise-loyalty',
  voucherCode: 'LOYAL-SAMPLE',
  expirationDateTime: '2025-06-30T23:59:59Z',
  campaign: { type: 'default' },
  source: 'loyalty',
  type: 'subscription',
  unlimited: false,
  units: [shippingUnit(1), shippingUnit(2)],
};

export const deliveryBenefitsMock: WalletPromise[] = [
  loyaltyPromise,
  {
    ...loyaltyPromise,
    id: 'promise-smoothie',
    voucherCode: 'FRIEND-SAMPLE',
    campaign: { type: 'freeSmoothie' },
    source: 'referral',
    type: 'addons',
    units: [
      {
        box: 1,
        used: false,
        benefits: [{ id: 'smoothie-1', applicableTo: 'addons', budget: { type: 'percent', value: 10000 } }],
      },
    ],
  },
  {
    ...loyaltyPromise,
    id: 'promise-partner',
    voucherCode: null,
    expirationDateTime: null,
    source: 'amazonPrime',
    type: 'premiumSurcharge',
    unlimited: true,
    units: [
      {
        box: null,
        used: null,
        benefits: [{ id: 'surcharge', applicableTo: 'premiumSurcharge', budget: { type: 'percent', value: 10000 } }],
      },
    ],
  },
  {
    ...loyaltyPromise,
    id: 'promise-free-addon',
    type: 'freeAddons',
    units: [
      {
        box: 3,
        used: false,
        benefits: [{ id: 'free-addon-3', applicableTo: 'freeAddons', budget: { type: 'fixed', value: 599 } }],
      },
    ],
  },
];

export const emptyDeliveryBenefitsMock: WalletPromise[] = [];

export const nullBenefitsUnitsMock: WalletPromise = {
  ...loyaltyPromise,
  id: 'promise-without-units',
  voucherCode: null,
  units: null,
};

const fixedMealboxUnit = (box: number) => ({
  applicable: true,
  box,
  used: false,
  delivery: { deliveryDate: `2024-11-0${box + 4}`, id: `100000000${box}` },
  benefits: [{ applicableTo: 'mealbox', applicable: true, budget: { type: 'fixed' as const, value: 1500 } }],
});

export const standaloneWalletMock: StandaloneWallet = {
  promises: [
    {
      id: 'standalone-1',
      expirationDate: '2025-06-30',
      permanent: false,
      voucherCode: 'WELCOME-SAMPLE',
      units: [fixedMealboxUnit(1), fixedMealboxUnit(2)],
    },
    {
      id: 'standalone-2',
      expirationDate: '2025-12-31',
      permanent: true,
      voucherCode: 'SHIPPING-SAMPLE',
      units: [
        {
          ...fixedMealboxUnit(1),
          benefits: [
            {
              applicableTo: 'shipping',
              applicable: true,
              budget: { type: 'percent', value: 10000 },
              value: 499,
              expectedValue: 499,
              usedValue: 0,
            },
          ],
        },
      ],
    },
    {
      id: 'standalone-3',
      expirationDate: null,
      permanent: true,
      voucherCode: 'ADDON-SAMPLE',
      units: [
        {
          applicable: false,
          box: 3,
          used: true,
          delivery: null,
          benefits: [{ applicableTo: 'addons', applicable: false, budget: { type: 'fixed', value: 300 } }],
        },
      ],
    },
  ],
};

export const standaloneWalletEmptyMock: StandaloneWallet = { promises: [] };

export const standaloneWalletLegacyMock: StandaloneWallet = {
  promises: [
    {
      id: 'standalone-legacy',
      expirationDate: '2025-06-30',
      permanent: false,
      voucherCode: 'LEGACY-SAMPLE',
      units: [
        {
          ...fixedMealboxUnit(1),
          benefits: [
            {
              applicableTo: 'mealbox',
              applicable: true,
              budget: { type: 'percent', value: 2000 },
              value: 1000,
              expectedValue: 1000,
              usedValue: 0,
            },
          ],
        },
      ],
    },
  ],
  useLegacyExperience: true,
};

export const standaloneWalletNullUnitsMock: StandalonePromise = {
  id: 'standalone-without-units',
  expirationDate: '2025-06-30',
  permanent: false,
  voucherCode: 'EMPTY-SAMPLE',
  units: null,
};
