import type { ConfigFragment } from '@graphql';
import type { CartPrice } from '@libs/network/data/cartPrice';
import type { EnrichedProductItem } from '../../data/EnrichedProductItem';
import { getAddonsCharges, getChargeSku, getRecipesCharges } from './chargeRows';
import { getDiscountAndShippingRows, getLoyaltyBenefitsRows } from './discountRows';
import type { FormatCurrency } from './getDiscounts';
import { normalize, type PriceRow } from './PriceRow';

interface PricedCart {
  price: CartPrice;
  /** In cents. */
  cashCreditBalance: number;
  isFutureWeek: boolean;
  country: string;
  config?: ConfigFragment;
  items: EnrichedProductItem[];
  /** How many add-ons are part of the price. */
  addOnsQuantity: number;
  formatCurrency: FormatCurrency;
}

const getCourses = ({ products: [box] }: CartPrice, config?: ConfigFragment): PriceRow => ({
  type: 'courses',
  price: box?.unitPrice ? normalize(box.unitPrice) : Number(config?.unitPrice ?? 0),
  descriptions: [
    // For a box for one person, "8 meals for 1 people" becomes "8 Meals".
    Number(config?.numberOfServings) > 1
      ? {
          label: 'cart.revamp.eos.total.courses',
          options: { meals: config?.mealsSize, people: config?.numberOfServings },
        }
      : { label: 'cart.revamp.products-list.meals', count: config?.mealsSize },
  ],
});

const getTotal = ({ grandTotal, subTotal = 0, taxAmount = 0, shippingAmount = 0 }: CartPrice): PriceRow => ({
  type: 'total',
  price: normalize(grandTotal),
  basePrice: normalize(subTotal + taxAmount + shippingAmount),
  descriptions: [{ label: 'cart.eos.total.grand-total' }],
});

interface CashCredit {
  /** Both in cents. */
  grandTotal: number;
  cashCreditBalance: number;
  /** Credit pays only for the next order that can still be changed. */
  isFutureWeek: boolean;
}

/** What the cash credit pays of this order, and what is left to pay. */
const getCashCreditDetails = ({ grandTotal, cashCreditBalance, isFutureWeek }: CashCredit): PriceRow[] => {
  if (grandTotal <= 0 || cashCreditBalance <= 0 || isFutureWeek) return [];
  return [
    {
      type: 'cashCredit',
      price: Math.min(cashCreditBalance, grandTotal),
      descriptions: [{ label: 'cart.top-ups.order-summary.balance' }],
    },
    {
      type: 'amountDue',
      price: Math.max(0, grandTotal - cashCreditBalance),
      descriptions: [{ label: 'cart.top-ups.order-summary.amount-due' }],
    },
  ];
};

/** All rows of the order summary. */
export const getPricingRows = ({ price, items, addOnsQuantity, formatCurrency, ...order }: PricedCart) => {
  const { cashCreditBalance, isFutureWeek, country, config } = order;
  const total = getTotal(price);

  return {
    chargeRows: [
      getCourses(price, config),
      ...getRecipesCharges({
        products: price.products,
        chargeSku: getChargeSku(country),
        courses: items.filter(({ product }) => product.product.type === 'MealkitProduct'),
      }),
      ...getAddonsCharges(price.products, addOnsQuantity),
    ],
    loyaltyBenefitsRows: getLoyaltyBenefitsRows(price, formatCurrency),
    discountAndShippingRows: getDiscountAndShippingRows(price, formatCurrency),
    total,
    cashCreditRows: getCashCreditDetails({ grandTotal: total.price, cashCreditBalance, isFutureWeek }),
    savings: normalize(price.discountAmount),
    productPriceId: price.products[0]?.priceId ?? '',
  };
};

export type PricingRows = ReturnType<typeof getPricingRows>;
