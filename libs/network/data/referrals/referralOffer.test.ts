import { renderHook } from '@testing-library/react-native';
import { priceRound, useCalculateFriendDiscount } from './referralOffer';

it.each([
  [1250, { isCents: true, useString: true, cutZeros: true }, '12.5'],
  [1200, { isCents: true, useString: true, cutZeros: true }, '12'],
  [1200, { isCents: true, useString: true }, '12.00'],
  [100, { decimals: 0, useString: true, cutZeros: true }, '100'],
  [-2.5, { decimals: 0 }, -2],
  [2.5, { decimals: 0 }, 3],
])('rounds %d with %j to %j', (value, options, expected) => {
  expect(priceRound(value, options as object)).toBe(expected);
});

it("adds up the rules of a friend's discount, and counts unreadable settings as none", () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const discountOf = (discount_campaign_settings?: string) =>
    renderHook(() =>
      useCalculateFriendDiscount({ reward_value: 10, initiative: '', discount_code: '', discount_campaign_settings }),
    ).result.current;
  const rules = { first: { discount_value: 1000 }, second: { discount_value: '500' }, third: {} };

  expect(discountOf(JSON.stringify({ discount_rule: { box_rule: rules } }))).toBe(15);
  expect(discountOf()).toBe(0);
  expect(logged).not.toHaveBeenCalled();
  expect(discountOf('{broken')).toBe(0);
  expect(logged).toHaveBeenCalledWith('Error parsing friend discount settings:', expect.anything());
});
