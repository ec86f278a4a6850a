import { test as base, expect } from '@playwright/test';
import { Brand } from '../../bridge/brands';
import type { Platform } from '../../simulator/device/models';
import { openPhone, type Phone } from '../../simulator/device/openPhone';
import { openRoot } from '../../simulator/phone/rootOpenings';

type Options = Partial<Parameters<typeof openPhone>[0]>;

interface Fixtures {
  platform: Platform;
  /** Opens a root as the host would, for somebody whom it suits. */
  open: (root: string, options?: Options) => Promise<Phone>;
}

/** Every test runs on both platforms and fails on each phone's `faults`. A test that causes one on purpose deletes it. */
export const test = base.extend<Fixtures>({
  platform: ['ios', { option: true }],
  open: async ({ platform }, use) => {
    const phones: Phone[] = [];
    await use(async (root, { brand = Brand.tovalo, customer, ...options } = {}) => {
      const phone = await openPhone({ platform, ...openRoot(root, { brand, customer }), ...options });
      phones.push(phone);
      return phone;
    });
    expect(phones.flatMap(({ faults }) => [...faults])).toEqual([]);
  },
});

export { expect };
