import type { CartPrice, CartPriceProduct } from '@libs/network/data/cartPrice';
import { ADDON_REASONS } from './chargeRows';
import {
  type DiscountKind,
  describeDiscount,
  type FormatCurrency,
  getDiscounts,
  getFreeAddonsForLifeCharges,
  hasLoyaltyBenefit,
  isLoyaltyBenefit,
} from './getDiscounts';
import { normalize, type PriceRow, type PriceType } from './PriceRow';

const PREMIUM_REASONS = ['premium'];

/** One row for each discount, first those on special meals, then those on add-ons. */
const listDiscounts = (products: CartPriceProduct[], formatCurrency: FormatCurrency, type?: PriceType): PriceRow[] => {
  const list = (reasons: readonly string[], kind: DiscountKind) =>
    getDiscounts(products, reasons).map((group) => ({
      ...(type && { type }),
      price: normalize(group.discount),
      descriptions: describeDiscount(group, kind, formatCurrency),
    }));
  return [...list(PREMIUM_REASONS, 'surcharge'), ...list(ADDON_REASONS, 'market')];
};

/** The price service names the promo code on the line of the box, or for the whole order. */
const getPromoCode = ({ products: [box], couponCode }: CartPrice): PriceRow[] => {
  const discount = box?.couponCode || couponCode;
  const value = box?.couponMoneyValue ?? 0;
  if (!discount || value <= 0) return [];
  return [
    {
      type: 'discount',
      price: normalize(value),
      descriptions: [{ label: 'cart.eos.promo-code', options: { discount } }],
    },
  ];
};

/** Rounds a difference to whole cents: 12.98 - 5 is 7.98 only nearly. */
const normalizeDifference = (amount: number) => normalize(Number(amount.toFixed(2)));

const getShipping = (price: CartPrice): PriceRow[] => {
  const { shippingAmount = 0, shippingDiscountAmount = 0, premiumShippingAmount = 0 } = price;
  const rows: PriceRow[] = [
    {
      type: 'shipping',
      price: normalizeDifference(shippingAmount - shippingDiscountAmount - premiumShippingAmount),
      basePrice: normalizeDifference(shippingAmount - premiumShippingAmount),
      descriptions: [{ label: 'cart.eos.total.shipping' }],
    },
  ];
  if (premiumShippingAmount) {
    const descriptions = [{ label: 'cart.eos.total.premium-shipping' }];
    rows.push({ type: 'shipping', price: normalize(premiumShippingAmount), descriptions });
  }
  return rows;
};

const getTax = ({ taxAmount = 0 }: CartPrice): PriceRow[] =>
  taxAmount > 0 ? [{ type: 'tax', price: normalize(taxAmount), descriptions: [{ label: 'cart.eos.total.tax' }] }] : [];

/** The rows between the products and the total. Discounts of the loyalty programme have an accordion of their own. */
export const getDiscountAndShippingRows = (price: CartPrice, formatCurrency: FormatCurrency): PriceRow[] => [
  ...getPromoCode(price),
  ...listDiscounts(
    price.products.filter((product) => !hasLoyaltyBenefit(product)),
    formatCurrency,
    'discount',
  ),
  ...getFreeAddonsForLifeCharges(price.products),
  ...getShipping(price),
  ...getTax(price),
];

/** The rows of the loyalty accordion. */
export const getLoyaltyBenefitsRows = (price: CartPrice, formatCurrency: FormatCurrency): PriceRow[] => [
  ...listDiscounts(price.products.filter(hasLoyaltyBenefit), formatCurrency),
  ...(isLoyaltyBenefit(price.shippingBenefitInfo)
    ? [{ price: 0, descriptions: [{ label: 'cart.loyalty.benefits.shipping' }] }]
    : []),
];
