import {
  accessibleAndNonCancelled,
  isAccessible,
  isKorvaneForm,
  isKorvaneFormOnlySubscription,
  isKorvaneSubscription,
  isProgramSubscription,
  isSeasonal,
  isSubscriptionCancelled,
  isThermomixBox,
  isVMSSubscription,
  multiSubscriptionEligible,
} from './subscriptionPredicates';

const classic = {
  nextDelivery: '2023-11-15',
  product: { sku: 'DE-CLS-2-2-1' },
  productType: { family: { handle: 'classic', tags: ['meat', 'popular'], showMobile: true } },
};
/** Paused: nothing is to come. */
const vms = {
  product: { sku: 'XA-VMS-1-1-0' },
  productType: { family: { handle: 'vms', tags: ['single', 'simple'], showMobile: true } },
};
const both = [classic, vms];

const withTags = (...tags: string[]) => ({ productType: { family: { tags } } });

it('tells the sister brand by SKU and by product family', () => {
  expect([classic, vms, undefined].map(isVMSSubscription)).toEqual([false, true, false]);
  expect([classic, vms, undefined].map(isKorvaneSubscription)).toEqual([true, false, true]);
  expect(both.map(isKorvaneForm)).toEqual([false, true]);
  expect([undefined, [], [vms], both].map(isKorvaneFormOnlySubscription)).toEqual([false, false, true, false]);
});

it('compares tags exactly', () => {
  expect([withTags('SEASONAL'), withTags('seasonal'), {}].map(isSeasonal)).toEqual([true, false, false]);
  expect([withTags('THERMOMIX'), withTags('Thermomix')].map(isThermomixBox)).toEqual([true, false]);
  expect([withTags('is_program_weightloss'), withTags(), undefined].map(isProgramSubscription)).toEqual([
    true,
    false,
    false,
  ]);
});

it('counts a cancelled subscription of the main brand only', () => {
  const canceledAt = '2023-10-01T00:00:00Z';
  expect(isSubscriptionCancelled(both)).toBe(false);
  expect(isSubscriptionCancelled([{ ...vms, canceledAt }])).toBe(false);
  expect(isSubscriptionCancelled([vms, { ...classic, canceledAt }])).toBe(true);
});

it('keeps what the profile may show', () => {
  expect(isAccessible({ ...classic, isBlocked: true })).toBe(false);
  for (const filter of [multiSubscriptionEligible, accessibleAndNonCancelled]) {
    expect(filter(both)).toEqual([classic]);
    expect(filter([{ ...classic, canceledAt: '2023-10-01T00:00:00Z' }])).toEqual([]);
  }
});
