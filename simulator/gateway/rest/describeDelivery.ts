import { boxPrices } from '../cart/box';
import type { Customer } from '../customers';
import type { Delivery, DeliveryState } from '../deliveries';
import { deliveryWindow } from '../deliveryWindow';
import { getMainPlan } from '../plans';

const statuses: Record<DeliveryState, [status: string, state: string]> = {
  BLOCKED: ['PAUSED', 'blocked'],
  DONATED: ['DONATED', 'donated'],
  FAILED: ['DELIVERY_FAILED', 'shipped'],
  ON_THE_WAY: ['SHIPPED', 'shipped'],
  PACKING: ['PREPARING', 'deliverable'],
  PAUSED: ['SKIPPED', 'skipped'],
  READY_FOR_FEEDBACK: ['RECEIVED', 'delivered'],
  READY_TO_COOK: ['DELIVERED', 'delivered'],
  ULTIMATE_UNPAUSABLE: ['SKIPPED', 'skipped'],
  UNDEFINED: ['PENDING', 'undefined'],
  UPCOMING: ['RUNNING', 'deliverable'],
};

export const describeWindow = (customer: Customer) => ({
  handle: deliveryWindow.handle(customer),
  deliveryDay: deliveryWindow.day,
  deliveryFrom: deliveryWindow.from,
  deliveryTo: deliveryWindow.to,
  deliveryName: deliveryWindow.name,
  price: 0,
  priceInCents: 0,
});

/** One delivery as the older REST services tell it. */
export const describeDelivery = (customer: Customer, delivery: Delivery) => {
  const plan = getMainPlan(customer);
  const [status, state] = statuses[delivery.state];
  const isOpen = delivery.state === 'UPCOMING' && !delivery.isPostCutOff;
  const prices = boxPrices(customer, plan.meals);
  const date = delivery.date.slice(0, 10);
  const handle = `${plan.familyHandle}-box-${plan.meals}-${plan.servings}`;
  return {
    id: delivery.week,
    deliveryDate: date,
    cutoffDate: new Date(Date.parse(delivery.cutOff)).toISOString(),
    orderId: `ORD-${plan.subscriptionId.slice(-3)}${delivery.week.slice(-2)}`,
    status,
    subStatus: '',
    state,
    actionable: isOpen,
    prepaid: false,
    deliveryBlocked: delivery.state === 'BLOCKED',
    subscriptionId: Number(plan.subscriptionId),
    holidayDelivery: delivery.isHoliday ? date : null,
    holidayMessage: delivery.isHoliday ? 'Your delivery comes on another day because of the holiday.' : null,
    isHolidayShiftVisible: delivery.isHoliday,
    tracking: { tracking_link: state === 'shipped' ? `https://tracking.example/${delivery.week}` : '' },
    allowedActions: {
      donate: isOpen,
      mealSwap: isOpen,
      oneOffChange: isOpen,
      pause: isOpen,
      updateDeliveryAddress: isOpen,
      updateDeliveryWeekday: isOpen,
      updatePaymentMethod: isOpen,
    },
    availableOneOffOptions: isOpen
      ? [{ handle: `${plan.familyHandle}-box-${plan.meals + 1}-${plan.servings}`, deliveryDate: date }]
      : [],
    product: {
      handle,
      productName: `${plan.meals} meals for ${plan.servings}`,
      price: prices.unitPrice / 100,
      shippingPrice: prices.shippingPrice / 100,
      specialFee: 0,
      family: { handle: plan.familyHandle, name: plan.familyHandle, tags: familyTags(plan.type) },
      specs: { meals: plan.meals, recurrency: 1, size: plan.servings },
    },
    deliveryOption: { ...describeWindow(customer), type: 'PLAN' },
  };
};

export const familyTags = (type: string) => (type === 'PROG_WEIGHTLOSS' ? ['is_program_weightloss'] : ['popular']);
