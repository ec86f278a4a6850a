import { classicSubscription, multiSubscriptionMock, vmsSubscription } from './subscriptionMocks';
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

const withTags = (...tags: string[]) => ({ productType: { family: { tags } } });

it('tells the sister brand by SKU and by product family', () => {
  expect([classicSubscription, vmsSubscription, undefined].map(isVMSSubscription)).toEqual([false, true, false]);
  expect([classicSubscription, vmsSubscription, undefined].map(isKorvaneSubscription)).toEqual([true, false, true]);
  expect([classicSubscription, vmsSubscription].map(isKorvaneForm)).toEqual([false, true]);
  expect([undefined, [], [vmsSubscription], multiSubscriptionMock.items].map(isKorvaneFormOnlySubscription)).toEqual([
    false,
    false,
    true,
    false,
  ]);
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
  expect(isSubscriptionCancelled(multiSubscriptionMock.items)).toBe(false);
  expect(isSubscriptionCancelled([{ ...vmsSubscription, canceledAt }])).toBe(false);
  expect(isSubscriptionCancelled([vmsSubscription, { ...classicSubscription, canceledAt }])).toBe(true);
});

it('keeps what the profile may show', () => {
  expect(isAccessible({ ...classicSubscription, isBlocked: true })).toBe(false);
  for (const filter of [multiSubscriptionEligible, accessibleAndNonCancelled]) {
    expect(filter(multiSubscriptionMock.items)).toEqual([classicSubscription]);
    expect(filter([{ ...classicSubscription, canceledAt: '2023-10-01T00:00:00Z' }])).toEqual([]);
  }
});
