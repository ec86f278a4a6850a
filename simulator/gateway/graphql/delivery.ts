/*
 * Describes one delivery of a customer: its dates, its state and what can still be changed. Most
 * values are built at once, but flags, cart and menu are functions that graphql-js calls only if
 * the query asks for them, so a list of many weeks does not build a menu for each. Cart and menu
 * are both read for the delivery's own week.
 */
import type { Customer } from '../customers';
import { type Delivery, type DeliveryState, findNextEditable } from '../deliveries';
import { deliveryWindow } from '../deliveryWindow';
import { getMenu } from '../menu/menu';
import { getMainPlan, type Plan } from '../plans';
import { type CartArguments, describeCart } from './cart';
import { describeMenu } from './menu';
import type { Viewer } from './viewer';

/**
 * The Record type demands a name for each state, so a new DeliveryState fails to compile until it
 * is added here.
 */
const stateNames: Record<DeliveryState, string> = {
  BLOCKED: 'DeliveryStateBlocked',
  DONATED: 'DeliveryStateDonated',
  FAILED: 'DeliveryStateFailed',
  ON_THE_WAY: 'DeliveryStateOnTheWay',
  PACKING: 'DeliveryStatePacking',
  PAUSED: 'DeliveryStatePaused',
  READY_FOR_FEEDBACK: 'DeliveryStateReadyForFeedback',
  READY_TO_COOK: 'DeliveryStateReadyToCook',
  ULTIMATE_UNPAUSABLE: 'DeliveryStateUltimateUnpause',
  UNDEFINED: 'DeliveryStateUndefined',
  UPCOMING: 'DeliveryStateUpcoming',
};

/**
 * The default type resolver of graphql-js reads __typename to choose the concrete type. Week
 * 2027-W02 gives the tracking code 1Z202702, and a date at T12:00 gives an estimate at T14:30; a
 * date without that text passes unchanged.
 */
const describeState = ({ week, state, isPostCutOff, date, cutOff }: Delivery) => ({
  __typename: stateNames[state],
  id: `state-${week}`,
  isBeforeCutOff: !isPostCutOff,
  firstAvailableDeliveryDate: date,
  lastAvailableDeliveryDate: date,
  ultimateCutoffDate: cutOff,
  tracking: {
    id: `tracking-${week}`,
    code: `1Z${week.replace('-W', '')}`,
    estimatedDeliveryTime: date.replace('T12:00', 'T14:30'),
    link: `https://tracking.example/${week}`,
  },
});

/**
 * The same id is given as text and as a number, so it has to be numeric: Number turns other text
 * into NaN.
 */
export const describeContext = ({ subscriptionId, sku }: Plan) => ({
  subscriptionId,
  legacySubscriptionId: Number(subscriptionId),
  productHandle: sku,
});

const describeFlags = (customer: Customer, { week, state, isPostCutOff, isHoliday, isFirst }: Delivery) => {
  // Pausing, moving and choosing meals share one condition: the cut-off has not passed and the
  // state is UPCOMING. A paused week is therefore closed to all three, even before its cut-off.
  const isOpen = !isPostCutOff && state === 'UPCOMING';
  return {
    isPausable: isOpen,
    isHolidayDelivery: isHoliday,
    isNextDayDelivery: false,
    isOneOffChangeable: isOpen,
    isMealChoiceEnabled: isOpen,
    isNextEditableDelivery: findNextEditable(customer)?.week === week,
    isFirstDelivery: isFirst,
  };
};

export const describeDelivery = (delivery: Delivery, viewer: Viewer) => {
  const { customer } = viewer;
  const { week } = delivery;
  return {
    id: week,
    deliveryId: week,
    week,
    context: describeContext(getMainPlan(customer)),
    dates: {
      cutOffDate: delivery.cutOff,
      deliveryDate: delivery.date,
      defaultDeliveryDate: delivery.defaultDate,
      holidayDeliveryDate: delivery.isHoliday ? delivery.date : null,
    },
    flags: () => describeFlags(customer, delivery),
    isPostCutOff: delivery.isPostCutOff,
    deliveryOption: {
      handle: deliveryWindow.handle(customer),
      deliveryFrom: deliveryWindow.from,
      deliveryTo: deliveryWindow.to,
      deliveryDay: deliveryWindow.day,
    },
    state: describeState(delivery),
    cart: (args: CartArguments) => describeCart(getMenu(customer, week), args, viewer),
    menu: () => describeMenu(getMenu(customer, week), viewer),
  };
};
